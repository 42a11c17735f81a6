import { drag, hold, loses, sees, wait, wins } from '../../../play/script';

export const plays = [
  wins('waits under the roof', hold('right', 3.6), wait(4.6), sees('men'), hold('right', 4.4)),
  wins(
    'reads first, and only stands at the door in the end',
    wait(8),
    hold('right', 3.6),
    wait(5),
    hold('right', 2.5),
  ),
  wins(
    'is under the roof in time, with the finger still on the arrow',
    hold('right', 2.6),
    wait(3.6),
    hold('right', 7),
  ),
  wins(
    'leads her by the hand',
    drag('play/mouth', 'LevelNode/title', 0.4, 3.8),
    wait(5),
    drag(['play/nv', 0, -20], 'men', 0.4, 4.4),
  ),
  wins('brings her the roof', drag('LevelNode/title', 'play/mouth'), wait(9.5), hold('right', 8)),
  loses('runs for the door', hold('right', 12)),
  wins(
    'finds the door locked, reads, and runs back',
    hold('right', 6.3),
    wait(1.5),
    hold('left', 1.7),
    wait(4),
    hold('right', 3),
  ),
  loses('stays', wait(18)),
  loses(
    'does not stay under the roof',
    hold('right', 3.6),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 2.4),
  ),
];
