/*
 * Scripts that play the level from start to end, plus two that must leave it unfinished. The drags
 * are worked out from the same outlines, table and paper size that build the scene, so a changed
 * distance in the table moves them too.
 */
import { drag, goesOn, type Step, sees, seesNo, tap, wait, wins } from '../../../play/script';
import { middleOf, readWay } from '../fingers';
import allWays from '../ways.json';
import { changes } from './changes';
import { paper } from './scene';

const unit = paper.side / 1024;

/** Carries a stroke of a character to its place, or so far beside it. */
const carry = (at: number, answer = 0, beside = { x: 0, y: 0 }): Step => {
  // The outlines come in writing order while `stroke` is a name, so `numbers` translates: in 太
  // stroke 1 stands at index 3, which is its dot.
  const { from: character, numbers, to } = changes[at];
  const { stroke, x, y } = to[answer];
  const ways = (allWays as Record<string, string[]>)[character];
  const start = middleOf(readWay(ways[numbers.indexOf(stroke)], unit));
  return drag(
    ['paper', start.x, start.y],
    ['paper', start.x + x * unit + beside.x, start.y + y * unit + beside.y],
  );
};
/**
 * The wait outlasts the three seconds before the next character.
 */
const solve = (at: number, answer = 0): Step[] => [carry(at, answer), tap('submitBtn'), wait(3.2)];

/**
 * In the second play the upright of 旱 is held at 325 by the edge and so ends 565 from home. Taken
 * up at 360 and dropped at -20, it lies at 185, near enough to its goal at about 190. In the last
 * two, 54 aside misses the 50 allowed, while 40 and 24 fit within 50 and 30.
 */
export const plays = [
  wins('five strokes', ...changes.map((_, i) => solve(i))),
  wins(
    'another stroke of the third, and one that hung over the edge',
    solve(0),
    solve(1),
    solve(2, 1),
    solve(3),
    drag(['paper', -3, -240], ['paper', -3, 330]),
    drag(['paper', -3, 360], ['paper', -3, -20]),
    tap('submitBtn'),
  ),
  goesOn(
    'nothing moved, and not quite there',
    tap('submitBtn'),
    carry(0, 0, { x: 54, y: 0 }),
    tap('submitBtn'),
    wait(2),
    sees('chunActives_1'),
    tap('reader'),
    sees('chunActives_1'),
  ),
  goesOn(
    'near enough, and the next one comes three seconds later',
    carry(0, 0, { x: 40, y: -24 }),
    tap('submitBtn'),
    seesNo('chunActives_2', 2),
    sees('chunActives_2', 1.2),
  ),
];
