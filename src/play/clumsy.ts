// The play scripts once more, by people as they are: each has one weakness.

import { LevelBase } from '../Game/Base/LevelBase';
import { PageBase } from '../Game/Base/PageBase';
import { audio } from '../stage/audio';
import { distance, type Point } from '../stage/geometry';
import { Player, type Target } from './player';
import { endingOf, type Play, run, type Step } from './script';

/** Lets go beside the middle, once to each side, but still on the picture that invites. */
class BesideTheMiddle extends Player {
  constructor(private turn: number) {
    super();
  }
  override async goal(target: Target): Promise<Point> {
    const middle = await this.place(target);
    const [dx, dy] = [
      [40, 0],
      [0, 40],
      [-40, 0],
      [0, -40],
    ][this.turn++ % 4];
    const node = typeof target === 'string' ? this.find(target) : null;
    const { width, height } = node?.width
      ? node.ownBox
      : (node?.worldBox ?? { width: 999, height: 999 });
    const share = Math.min(1, (width / 2 - 2) / 40, (height / 2 - 2) / 40);
    return { x: middle.x + dx * share, y: middle.y + dy * share };
  }
}

/** Slides on by as much as the last part of the way, a thumb at the most, and comes back. */
class OneTooFar extends Player {
  override async release(place: Point, before: Point): Promise<void> {
    const length = distance(before, place) || 1;
    const share = Math.min(1, 88 / length);
    const far = {
      x: place.x + (place.x - before.x) * share,
      y: place.y + (place.y - before.y) * share,
    };
    await this.move(0.08, [place, far]);
    await this.move(0.08, [far, place]);
    await this.up(place);
  }
}

class TapsTwice extends Player {
  override async tap(target: Target): Promise<void> {
    const place = await this.down(target);
    await this.up(place);
    await this.pass(0.08);
    await this.press(place);
    await this.up(place);
  }
}

const isLevelOver = (player: Player) =>
  player.find('LevelNode')?.getBelow(LevelBase)?.hadEnd ?? true;

const acts = ({ words }: Step) => !/^(wait|see)/.test(words);

export const weaknesses: Record<string, (play: Play) => Promise<void>> = {
  beside0: (play) => run(play, undefined, new BesideTheMiddle(0)),
  beside1: (play) => run(play, undefined, new BesideTheMiddle(1)),
  beside2: (play) => run(play, undefined, new BesideTheMiddle(2)),
  beside3: (play) => run(play, undefined, new BesideTheMiddle(3)),
  tooFar: (play) => run(play, undefined, new OneTooFar()),
  tapsTwice: (play) => run(play, undefined, new TapsTwice()),
  async unfinished(play) {
    const last = play.steps.findLastIndex(acts);
    const player = new Player();
    await run({ ...play, ends: null, steps: play.steps.slice(0, last) }, undefined, player).catch(
      (error) => {
        if (endingOf(player) === 'won') throw error;
      },
    );
  },
  async readsTips(play) {
    const reads: Step = {
      words: 'read the tips for 100 s',
      async run(player) {
        if (isLevelOver(player)) throw new Error('the level is over in the middle');
        PageBase.isPlaySound = false;
        await player.tap('TIpsBtn');
        await player.until(
          () => player.find('TipsShowPage') !== null,
          () => 'there are no tips',
        );
        await player.pass(0.5);
        const interrupted = audio.speaking;
        for (let i = 0; i < 100; i++) {
          await player.pass(1);
          const [line] = audio.speaking.filter((line) => !interrupted.includes(line));
          if (line) throw new Error(`"${line.text}" is said behind the tips`);
          if (endingOf(player)) throw new Error(`${endingOf(player)} behind the tips`);
        }
        if (audio.speaking.length < interrupted.length)
          throw new Error(`"${interrupted[0].text}" goes on behind the tips`);
        await player.tap('TipsShowPage/Content/board/close');
        await player.pass(0.3);
      },
    };
    const steps = [...play.steps];
    steps.splice(Math.floor(steps.length / 2), 0, reads);
    await run({ ...play, steps });
  },
  async eachTwice(play) {
    const last = play.steps.findLastIndex(acts);
    const player = new Player();
    const steps = play.steps.slice(0, last).flatMap((step) => {
      // What is gone can't be done again.
      const run = (player: Player) => step.run(player).catch(() => {});
      return acts(step) ? [step, { words: `again ${step.words}`, run }] : [step];
    });
    await run({ ...play, steps, ends: null }, undefined, player).catch((error) => {
      if (endingOf(player) === 'won') throw error;
    });
  },
};
