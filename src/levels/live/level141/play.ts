import { hold, loses, sees, wait, wins } from '../../../play/script';

export const plays = [
  wins('waits under the roof', hold('right', 3.6), wait(4.6), sees('men'), hold('right', 4.4)),
  loses('runs for the door', hold('right', 8)),
  loses('stays', wait(9)),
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
