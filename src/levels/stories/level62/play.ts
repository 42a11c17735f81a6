import { drag, goesOn, loses, seesNo, tap, wait, wins } from '../../../play/script';

/** Grandmother holds her back once. */
const challenge = (name: string) => [
  drag(`${name}Child`, 'Bar'),
  wait(1.5),
  drag(`${name}Child`, 'Bar'),
];

export const plays = [
  ...[120, 60].map((x) =>
    wins(
      `all three stand together, the last at ${x}`,
      drag('ShenChild', { x: -90, y: -400 }),
      wait(0.5),
      drag('NaiChild', { x, y: -400 }),
    ),
  ),
  loses('the aunt alone is beaten', challenge('Shen')),
  loses("father's sister alone is scared", challenge('Gu')),
  loses('grandmother alone is robbed', challenge('Nai')),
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
