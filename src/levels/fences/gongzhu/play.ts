/*
 * Plays whole rounds of the level by touch, each with the ending it must come to. The steps run in
 * the order given, so ready follows the stakes.
 */
import { drag, loses, seesNo, tap, wait, wins } from '../../../play/script';
import { cell, line, ready, solution, stakes } from '../play';
import { board } from './board';

const behindBridge = cell(board, { x: 1, y: 4 });

/**
 * In the last round one stake behind the bridge leaves three for a row of five cells, so (7, 4)
 * and (8, 4) stay open.
 */
export const plays = [
  wins('a fence aslant, tapped', solution(board), ready),
  wins(
    'all wrong at first, and a tap on a sheep',
    line(board, [4, 7], [7, 7]),
    tap('resetButton'),
    tap(cell(board, { x: 1, y: 1 })),
    solution(board),
    ready,
  ),
  wins(
    'one carried from the rack',
    drag('stock', behindBridge),
    stakes(board, [4, 4], [5, 3], [6, 2]),
    ready,
  ),
  loses('no stakes', tap(cell(board, { x: 1, y: 8 })), ready, wait(4), seesNo('yang2')),
  loses('one wolf shut in', stakes(board, [1, 7], [0, 8], [2, 8], [1, 9]), ready),
  loses('along the lines', tap(behindBridge), line(board, [4, 4], [8, 4]), ready),
];
