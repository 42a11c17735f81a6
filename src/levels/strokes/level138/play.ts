import { drag, goesOn, type Step, sees, tap, wait, wins } from '../../../play/script';
import { middleOf, readWay } from '../fingers';
import allWays from '../ways.json';
import { changes } from './changes';
import { paper } from './scene';

const unit = paper.side / 1024;

/** Carries a stroke of a character so far. */
const carry = (at: number, stroke: number, x: number, y: number): Step => {
  const ways = (allWays as Record<string, string[]>)[changes[at].from];
  const start = middleOf(readWay(ways[stroke], unit));
  const from = { x: start.x + paper.x, y: start.y + paper.y };
  return drag(from, { x: from.x + x * unit, y: from.y + y * unit });
};
const solve = (at: number, way = 0): Step[] => {
  const { stroke, to } = changes[at];
  return [carry(at, stroke, to[way].x, to[way].y), tap('submitBtn'), wait(3.2)];
};

export const plays = [
  wins('five strokes', ...changes.map((_, i) => solve(i))),
  wins(
    'the dot of the fourth a little high',
    solve(0),
    solve(1),
    solve(2),
    carry(3, changes[3].stroke, 240, -430),
    tap('submitBtn'),
    wait(3.2),
    solve(4),
  ),
  wins('another way for the third', solve(0), solve(1), solve(2, 1), solve(3), solve(4)),
  wins('and another', solve(0), solve(1), solve(2, 2), solve(3), solve(4)),
  goesOn(
    'other strokes, and not quite there',
    tap('submitBtn'),
    carry(0, 0, 0, 200),
    tap('submitBtn'),
    wait(1),
    carry(0, 3, 150, 300),
    tap('submitBtn'),
    wait(1),
    tap('reStartBtn'),
    tap('reader'),
    sees('chunActives_1'),
  ),
];
