/*
 * Scripted rounds for level 141, each with the end it has to reach.
 */
import { drag, hold, loses, sees, wait, wins } from '../../../play/script';

/**
 * She starts at -318 and walks 125 a second: 2.6 seconds reach 7, near the roof at 10, while the
 * door at 272 takes 4.72, longer than the 4.5 of the spikes.
 */
export const plays = [
  wins('waits under the roof', hold('right', 2.6), wait(2), sees('men'), hold('right', 3)),
  wins(
    'leads her by the hand',
    drag('play/mouth', 'LevelNode/title', 0.4, 3.8),
    drag(['play/nv', 0, -20], { x: 330, y: -250 }, 0.4, 2.6),
  ),
  loses('runs for the door', hold('right', 12)),
  loses('stays', wait(6)),
  loses('walks about under the roof', hold('right', 2.4), hold('left', 0.8), hold('right', 1.2)),
];
