import { drag, goesOn, sees, swipe, tap, wait, waitFor, wins } from '../../../play/script';

const open = [swipe(['muyu', 0, 60], 0, 120), waitFor('yu'), wait(1)];

export const plays = [
  wins('who lets the fish go needs no knocking', tap('muyu', 3), open, drag('yu', 'river')),
  wins(
    'a lid may be pushed aside',
    swipe('muyu', 120, -20),
    waitFor('yu'),
    wait(1),
    drag('yu', 'river'),
  ),
  wins('nine hundred and ninety-nine knocks', tap('muyu', 999, 0.02)),
  goesOn(
    'neither the cat nor the monk gets the fish',
    tap('cat'),
    tap('muyu'),
    open,
    tap('muyu'),
    tap('yu'),
    drag('yu', 'cat'),
    wait(0.5),
    drag('yu', 'monk'),
    sees('yu'),
  ),
];
