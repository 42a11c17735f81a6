/*
 * Play scripts for the dodging level: a run that should survive, two that should lose, and two
 * that should leave the game going. The custom step steers the finger itself and then compares the
 * player's position before and after a wait.
 */
import type { Player } from '../../../play/player';
import { goesOn, loses, type Step, sees, swipe, tap, wait, wins } from '../../../play/script';
import { survive } from '../survive';
import { level225 } from './level225';

const anywhere = { x: 0, y: -200 };

/** Without being lifted, the finger goes back to where it went down. */
const halt: Step = {
  words: 'run and stop',
  async run(player: Player) {
    const from = await player.place(anywhere);
    const aside = { x: from.x + 60, y: from.y };
    await player.press(from);
    await player.move(0.5, [from, aside]);
    await player.move(0.2, [aside, from]);
    // Read only once the finger is back at its start, so a change of x in the next half second
    // means the runner kept going.
    const me = player.find('LevelNode')?.get(level225)?.playNode;
    const before = me?.x;
    await player.pass(0.5);
    if (!before || me?.x !== before) throw new Error(`ran on from ${before} to ${me?.x}`);
    await player.up(from);
  },
};

export const plays = [
  wins('steps aside', survive()),
  loses('stands still', tap(anywhere), wait(25)),
  loses('runs into a corner and stays', swipe(anywhere, -200, 200, 4), wait(25)),
  goesOn('a finger that rests where it began stops the runner', halt),
  goesOn('nothing happens before the first touch', wait(15), sees('clock')),
];
