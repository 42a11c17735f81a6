import { drag, goesOn, loses, sees, tap, wait, wins } from '../../../play/script';

/** On the chair, or a little above it. */
const sits = [drag('Nv', ['Area', 0, 185]), wait(1)];

export const plays = [
  wins('three jokes, and he is found out', tap('Nv', 2, 1.2), sits, tap('Nv', 2, 3), tap('Nv')),
  wins(
    'whoever suspects him is right, and hears what is missing',
    tap('Nan', 2, 1.2),
    sits,
    tap('Nan', 3, 1.2),
    tap('Nv', 2, 3),
    tap('Nan', 3, 1.2),
    drag('Nan', 'Nv'),
    wait(0.5),
    tap('Nv'),
  ),
  loses('he punches', tap('Nan', 3, 1.3)),
  loses('she slaps', tap('Nv', 3, 1.3)),
  loses('the child cries', tap('Tong', 3, 1.8)),
  goesOn(
    'only she takes the chair',
    tap('Area'),
    tap({ x: -240, y: 200 }),
    drag('Nan', 'Area'),
    wait(0.5),
    drag('Tong', 'Area'),
    wait(0.5),
    drag('Nv', { x: -100, y: 200 }),
    wait(0.5),
    tap('Nan', 2, 0.4),
    tap('Tong'),
    sits,
    drag('Nv', { x: -200, y: -200 }),
    sees('Nv'),
  ),
];
