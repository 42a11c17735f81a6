/*
 * Playthroughs of this board, one that must win and two that must lose, each setting out with the
 * same ready tap.
 */
import { loses, seesNo, tap, wait, wins } from '../../../play/script';
import { cell, ready, solution, stakes } from '../play';
import { board } from './board';

/**
 * The last one puts its four stakes just outside the four gates around the house at (4, 5), which
 * uses up maxMutouNum and still loses.
 */
export const plays = [
  wins('the bridges closed', solution(board), ready),
  loses('no posts', tap(cell(board, { x: 4, y: 5 })), ready, wait(3), seesNo('yang2', 0.3)),
  loses('the gates of the house', stakes(board, [4, 7], [2, 5], [6, 5], [4, 3]), ready),
];
