import { hold, loses, sees, wait, wins } from '../../../play/script';

export const plays = [
  wins('waits under the roof', hold('right', 3.6), wait(4.6), sees('men'), hold('right', 4.4)),
  wins(
    'reads first, and only stands at the door in the end',
    wait(8),
    hold('right', 3.6),
    wait(5),
    hold('right', 2.5),
  ),
  loses('runs for the door', hold('right', 8)),
  wins(
    'finds the door locked and runs back',
    hold('right', 6.3),
    hold('left', 1),
    wait(4),
    hold('right', 2.2),
  ),
  loses('stays', wait(18)),
  loses(
    'does not stand still under the roof',
    hold('right', 3.6),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 2.4),
  ),
];
