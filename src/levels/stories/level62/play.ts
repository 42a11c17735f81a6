import { drag, goesOn, loses, seesNo, tap, wait, wins } from '../../../play/script';

export const plays = [
  wins(
    'all three stand together',
    drag('ShenChild', { x: -90, y: -400 }),
    wait(0.5),
    drag('NaiChild', { x: 120, y: -400 }),
  ),
  loses('the aunt alone is beaten', drag('ShenChild', 'Bar')),
  loses("father's sister alone is scared", drag('GuChild', 'Bar')),
  loses('grandmother alone is robbed', drag('NaiChild', 'Bar')),
  goesOn(
    'two are not enough',
    tap('ShenChild', 2),
    tap('GuChild'),
    tap('NaiChild'),
    tap('Bar', 2),
    drag('ShenChild', 'GuChild'),
    wait(1),
    drag('NaiChild', { x: 280, y: -200 }),
    seesNo('FuLian'),
  ),
];
