// A step for play scripts: somebody quick gets through a minute among enemies.
import type { Player } from '../../play/player';
import type { Step } from '../../play/script';
import type { Point } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import { DodgeLevel } from './DodgeLevel';
import { pace, Runner, thought } from './Runner';

const frame = 1 / 60;
const framesPerThought = Math.round(thought / frame);

function gameOn(player: Player) {
  const level = player.find('LevelNode')?.get(DodgeLevel);
  if (!level) throw new Error('there are no enemies here');
  return level.game;
}

/** The finger carries the player, and is lifted now and then because the screen ends. */
async function carry(player: Player, runner: Runner, gain: number): Promise<void> {
  const game = gameOn(player);
  const { width, height } = stage.visible;
  const start = { x: width / 2, y: height / 2 };
  let at = { ...start };
  await player.press(at);
  while (game.state === 'runs') {
    const way = runner.decide();
    const step = (pace * frame) / gain;
    for (let i = 0; i < framesPerThought; i++) {
      at = { x: at.x + way.x * step, y: at.y + way.y * step };
      stage.touch.move(1, at);
      await player.pass(frame);
    }
    if (Math.abs(at.x - start.x) < width * 0.4 && Math.abs(at.y - start.y) < height * 0.3) continue;
    await player.up(at);
    at = { ...start };
    await player.press(at);
  }
  await player.up(at);
}

/** The finger shows the way from where it went down. */
async function steer(player: Player, runner: Runner): Promise<void> {
  const game = gameOn(player);
  const { width, height } = stage.visible;
  const start: Point = { x: width / 2, y: height * 0.3 };
  await player.press(start);
  while (game.state === 'runs') {
    const way = runner.decide();
    stage.touch.move(1, { x: start.x + way.x * 70, y: start.y + way.y * 70 });
    await player.pass(thought);
  }
  await player.up(start);
}

/** How far the player goes for each unit of the finger; without it the finger only shows the way. */
export const survive = (gain?: number): Step => ({
  words: 'run for a minute',
  run(player) {
    const runner = new Runner(gameOn(player));
    return gain ? carry(player, runner, gain) : steer(player, runner);
  },
});
