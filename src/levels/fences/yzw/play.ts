/*
 * Scripts plays with their ends: two wins by fences that turn the sheep to her meal, and losses in
 * a pit, between two fences and by only looking on.
 */
import { loses, wait, wins } from '../../../play/script';
import { line, stakes } from '../play';
import { board } from './board';

export const plays = [
  wins('two slides aslant', line(board, [6, 18], [10, 22]), line(board, [18, 21], [22, 17])),
  wins(
    'corners that leave her one side',
    line(board, [6, 18], [6, 20], [10, 20]),
    line(board, [16, 20], [19, 20], [19, 17]),
  ),
  loses('the straight way, into a pit', line(board, [6, 10], [10, 14])),
  loses(
    'to and fro between two fences',
    line(board, [6, 9], [6, 11], [10, 11], [10, 9]),
    wait(3),
    stakes(board, [6, 5]),
    wait(5),
  ),
  loses('only looks on', wait(14)),
];
