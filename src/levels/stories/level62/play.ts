/*
 * Scripted playthroughs: the union wins, each woman alone loses, and two together decide nothing.
 * In the last one Nai ends 90 from Gu, beyond the limit of 80, so only Shen and Gu are close and
 * FuLian stays hidden.
 */
import { drag, goesOn, loses, seesNo, slipOn, tap, wait, wins } from '../../../play/script';

export const plays = [
  wins(
    'all three stand together',
    drag('ShenChild', 'GuChild'),
    wait(0.5),
    drag('NaiChild', 'GuChild'),
  ),
  loses('the aunt alone is beaten', drag('ShenChild', 'Bar')),
  loses("father's sister alone is scared", drag('GuChild', 'Bar')),
  loses(
    'grandmother alone is robbed, also when the others stand together',
    drag('ShenChild', 'GuChild'),
    drag('NaiChild', 'Bar'),
  ),
  goesOn(
    'two are not enough, and the third has to come close',
    tap('ShenChild', 2),
    tap('GuChild'),
    tap('NaiChild'),
    tap('Bar', 2),
    drag('ShenChild', 'GuChild'),
    wait(1),
    drag('NaiChild', ['Gu', 90, 0]),
    slipOn('NaiChild'),
    seesNo('FuLian'),
  ),
];
