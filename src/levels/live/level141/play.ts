import { hold, loses, sees, wait, wins } from '../../../play/script';

export const plays = [
  wins('waits under the roof', hold('right', 2.4), wait(4.2), sees('men'), hold('right', 4)),
  loses('runs for the door', hold('right', 8)),
  loses('stays', wait(7)),
  loses(
    'does not stand still under the roof',
    hold('right', 2.6),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 0.3),
    hold('right', 0.3),
    hold('left', 2.2),
  ),
];
