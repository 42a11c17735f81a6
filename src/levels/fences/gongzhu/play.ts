import { drag, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';
import { cell, line, ready, solution, stakes } from '../play';
import { board } from './board';

const behindBridge = cell(board, { x: 1, y: 4 });

export const plays = [
  wins('a fence aslant, tapped', solution(board), ready),
  wins(
    'drawn in one slide after some clumsy taps',
    // On the bank beside the cell, and then on a sheep.
    tap(cell(board, { x: 1, y: 4 }, { x: -0.3, y: 0.6 })),
    tap(cell(board, { x: 1, y: 1 })),
    line(board, [4, 4], [6, 2]),
    ready,
  ),
  wins(
    'all wrong at first',
    stakes(board, [4, 7], [5, 7]),
    tap('resetButton'),
    tap(behindBridge, 2, 0.05),
    wait(1),
    tap(cell(board, { x: 3, y: 4 })),
    tap(cell(board, { x: 3, y: 4 })),
    line(board, [6, 2], [4, 4]),
    ready,
  ),
  wins(
    'carried from the rack, and one of them again',
    drag('stock', behindBridge),
    drag('stock', cell(board, { x: 4, y: 7 })),
    drag(cell(board, { x: 4, y: 7 }), cell(board, { x: 4, y: 4 })),
    // Beside the board it goes back.
    drag(behindBridge, 'stock'),
    drag('stock', behindBridge),
    line(board, [5, 3], [6, 2]),
    ready,
  ),
  loses('no stakes', tap(cell(board, { x: 1, y: 8 })), ready, wait(8), seesNo('YANG2')),
  loses('along the lines', tap(behindBridge), line(board, [4, 4], [8, 4]), sees('okButton'), ready),
];
