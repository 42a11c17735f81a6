import { drag, goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

export const plays = [
  wins(
    'open, fill, press',
    swipe(['Ya', 20, -60], 0, 140),
    wait(0.6),
    drag('Li', 'liArea'),
    wait(1.3),
    swipe(['YaKill', -110, 60], 0, -140),
  ),
  wins(
    'by its upper part, after two pokes',
    tap('Li', 2, 2),
    swipe('touchNode', 0, 160),
    wait(0.6),
    drag('Li', 'liArea'),
    wait(1.3),
    swipe('touchNode', 0, -120),
  ),
  loses('three pokes', tap('Li', 3, 2)),
  goesOn(
    'pressing nothing shuts it, and it opens again',
    swipe('touchNode', 0, 160),
    wait(0.6),
    swipe('touchNode', 0, -120),
    wait(1),
    tap('gauge'),
    swipe('touchNode', 0, 160),
  ),
];
