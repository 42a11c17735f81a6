/*
 * Plays the stored answer of the first layout as swipes and checks what follows, with the whole
 * answer or only its beginning. Each cut answer brings the blocks into the position that its last
 * few steps are about.
 */
import { goesOn, type Step, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';
import { layouts, solutions } from './layouts';

const nameOf = (one: number) => layouts[1][one - 1].word.join('');

/** Moves as the answer tells them, each at the pace of a hand. */
function moves(all = solutions[1]): Step[] {
  // A copy that follows the blocks as they move: the answer names only the target cell, but a
  // swipe needs the distance from where the block stands now.
  const places = layouts[1].map(({ X, Y }) => [X, Y]);
  return all.flatMap(([one, X, Y]) => {
    const [x, y] = places[one - 1];
    places[one - 1] = [X, Y];
    // Each move gives two steps, so slice(0, 12) below means six moves, and keeping the even
    // indexes leaves the swipes without their waits.
    return [swipe(nameOf(one), (X - x) * 100, (Y - y) * 100, 0.4), wait(1.4)];
  });
}

export const plays = [
  wins('verse after verse gives up its seat', ...moves()),
  goesOn(
    'a saying whose halves meet leaves',
    ...moves().slice(0, 12),
    seesNo('守株'),
    seesNo('待兔'),
  ),
  goesOn(
    'what stands over the edge is taken by that end too, also beside it',
    ...moves().slice(0, 22),
    swipe(['添足', 100, 70], -300, 0, 0.4),
    wait(1.4),
    seesNo('添足'),
  ),
  goesOn(
    'who is flicked past the other half does not stop there',
    ...moves([...solutions[1].slice(0, 12), [8, 2, 3], [3, 1, 4], [11, 1, 2]]),
    swipe('春眠', 0, 120, 0.1),
    wait(1.4),
    sees('春眠'),
    sees('不觉晓'),
  ),
  goesOn(
    'quick hands need not wait until a block stands still',
    ...moves()
      .slice(0, 10)
      .filter((_, i) => i % 2 === 0),
    swipe('待兔', 0, 200, 0.4),
    wait(1.4),
    seesNo('待兔'),
  ),
  goesOn(
    'who is stuck says so',
    swipe('回家', 200, 0),
    tap('grandma'),
    tap('clerk'),
    tap('别挤'),
    swipe('行李', 0, 500),
  ),
];
