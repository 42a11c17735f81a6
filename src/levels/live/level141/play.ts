import { hold, loses, sees, wait, wins } from '../../../play/script';

export const plays = [
  wins('waits under the roof', hold('right', 2.4), wait(3), sees('men'), hold('right', 3)),
  loses('runs for the door', hold('right', 8)),
  loses('stays', wait(6)),
  loses(
    'does not stand still under the roof',
    hold('right', 2.6),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 1.2),
  ),
];
