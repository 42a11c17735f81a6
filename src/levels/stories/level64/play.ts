/*
 * Lists plays of level 64 with the result each should have: two ways to win, one loss for each
 * figure, and a play that must stay open. The pauses between taps are longer than the rest each
 * figure needs, since an earlier tap would not count.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

/** On the chair, or a little above it. */
const sits = [drag('Nv', ['Area', 0, 185]), wait(1)];

export const plays = [
  wins('three jokes, and he is found out', tap('Nv', 2, 1.2), sits, tap('Nv', 2, 3), tap('Nv')),
  wins(
    'whoever is brought to the chair, she sits down, and begins anew each time',
    drag('Tong', 'Area'),
    wait(1),
    tap('Tong'),
    wait(1),
    tap('Nv', 2, 3),
    drag('Nan', 'Area'),
    wait(1),
    tap('Nv', 2, 3),
    tap('Nv'),
  ),
  loses('he punches, also beside her', tap('Nan', 2, 1.3), sits, tap('Nan')),
  loses('she slaps', tap('Nv', 3, 1.3)),
  loses('the child cries', tap('Tong', 3, 1.8)),
  goesOn(
    'who is let go elsewhere goes home, and who sits stays',
    tap('Area'),
    drag('Nan', { x: -200, y: 100 }),
    drag('Nv', { x: -100, y: 200 }),
    wait(0.5),
    tap('Nan', 2, 0.4),
    tap('Tong'),
    sits,
    drag('Nv', { x: -200, y: -200 }),
    swipe('Nv', 40, 0),
    tap('Nv', 2, 3),
    seesNo('ef_YanWu'),
    sees('Nv'),
  ),
];
