/*
 * Playthroughs that check both ways to lose: somebody is caught, or the sheep cannot eat.
 */
import { loses, seesNo, tap, wins } from '../../../play/script';
import { cell, line, ready, solution, stakes } from '../play';
import { board } from './board';

/**
 * The drawn line names only its ends, (3, 6) and (3, 4); the stroke has to fill in (3, 5). The
 * cabbage must vanish after a win because the level hides it. With both gates shut nobody is
 * hunted, but the sheep has no way either, which counts as lost.
 */
export const plays = [
  wins('a lane for the sheep', solution(board), ready, seesNo('GameArea/baicai', 5)),
  wins('the same, drawn', line(board, [3, 6], [3, 4]), ready),
  loses('no stakes', tap(cell(board, { x: 1, y: 8 })), ready),
  loses('the hunter gets the wolf', stakes(board, [4, 4], [5, 4]), ready),
  loses('all shut in: nobody eats', stakes(board, [5, 6], [4, 4], [5, 4]), ready),
];
