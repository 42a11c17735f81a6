/*
 * Lists scripted runs through level 12 with the end each must reach: won, lost or still going on.
 */
import { drag, goesOn, loses, sees, tap, wait, wins } from '../../../play/script';

/**
 * Pouring takes 1.9 s and changeTian another 0.4 + 0.9 + 1 s, 4.2 s in all, so 7 s lets the drops
 * come free before the next drag.
 */
const water = [drag('shui', 'weishui/touchPos1'), wait(7)];
const again = [drag('sandianshui', 'weishui/touchPos2'), wait(6)];

export const plays = [
  wins('a field drinks twice', water, again, tap('kuafu')),
  wins('his name calls him too, and he can be sent to the sun', water, again, drag('name', 'Ri')),
  loses('one cup is not enough for a giant', drag('shui', 'kuafuMouth')),
  loses('three drops are not either', water, drag('sandianshui', 'kuafuMouth')),
  goesOn(
    'he laughs, the river splashes, the drops stay where they are',
    tap('kuafu', 2),
    tap('shui'),
    tap('weishui'),
    drag('sandianshui', 'kuafuMouth'),
    // The field trembles under them.
    drag('sandianshui', 'weishui/touchPos1'),
    wait(0.06),
    tap('sandianshui'),
    sees('sandianshui', 2),
    drag('shui', 'Ri'),
    drag('kuafu', 'Ri'),
  ),
  goesOn('he climbs only when he is called', water, tap('kuafu'), again, tap('weishui')),
];
