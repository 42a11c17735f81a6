import { goesOn, type Step, seesNo, swipe, tap, wait, wins } from '../../../play/script';
import { layouts, solutions } from './layouts';

const nameOf = (one: number) => layouts[1][one - 1].word.join('');

/** The moves of the answer, each at the pace of a hand. */
function moves(): Step[] {
  const places = layouts[1].map(({ X, Y }) => [X, Y]);
  return solutions[1].flatMap(([one, X, Y]) => {
    const [x, y] = places[one - 1];
    places[one - 1] = [X, Y];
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
    'what stands over the edge is taken by that end too',
    ...moves().slice(0, 22),
    swipe(['添足', 100, 0], -300, 0, 0.4),
    wait(1.4),
    seesNo('添足'),
  ),
  goesOn('who is stuck says so', swipe('回家', 200, 0), tap('grandma'), tap('clerk'), tap('别挤')),
];
