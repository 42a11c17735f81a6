import { loses, wait, wins } from '../../../play/script';
import { line } from '../play';
import { board } from './board';

export const plays = [
  wins('two slides aslant', line(board, [6, 18], [10, 22]), line(board, [18, 21], [22, 17])),
  wins(
    'the second fence ends at her ears',
    line(board, [7, 17], [10, 20]),
    line(board, [14, 20], [17, 17]),
  ),
  loses('the straight way, into a pit', wait(7), line(board, [6, 10], [10, 14]), wait(4)),
  loses('only looks on', wait(22)),
];
