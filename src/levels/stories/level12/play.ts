import { drag, goesOn, loses, sees, tap, wait, wins } from '../../../play/script';

export const plays = [
  wins(
    'a field drinks twice',
    drag('shui', 'weishui/touchPos1'),
    wait(7),
    drag('sandianshui', 'weishui/touchPos2'),
    wait(6),
    drag('kuafu', 'Ri'),
  ),
  loses('one cup is not enough for a giant', drag('shui', 'kuafuMouth')),
  goesOn(
    'he laughs, the river splashes, the drops stay where they are',
    tap('kuafu', 2),
    tap('shui'),
    tap('weishui'),
    drag('sandianshui', 'kuafuMouth'),
    sees('sandianshui', 2),
    drag('shui', 'Ri'),
  ),
];
