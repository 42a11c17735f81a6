/*
 * Scripts three plays of the board with their ends: the stored solution wins, two other tries
 * lose.
 */
import { loses, tap, wins } from '../../../play/script';
import { cell, ready, solution, stakes } from '../play';
import { board } from './board';

export const plays = [
  wins('the way over the trap left open', solution(board), ready),
  loses('no stakes', tap(cell(board, { x: 1, y: 8 })), ready),
  loses('all bridges shut', stakes(board, [0, 6], [1, 6], [7, 3]), ready),
];
