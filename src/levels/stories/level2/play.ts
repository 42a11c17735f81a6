import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const pull = [swipe('suo_2', 0, -130), wait(1.4)];
const scan = wait(3);

export const plays = [
  wins('three pulls and the dot', pull, pull, scan, pull, sees('bg'), drag('men_1', 'bg')),
  wins(
    'any part of the lock can be pulled',
    swipe(['panel', -70, 60], 20, -130),
    wait(1.4),
    swipe('panel', 70, -60),
    wait(4.4),
    swipe(['panel', 60, 100], 0, -130),
    sees('bg', 1.4),
    drag('men_1', 'bg'),
  ),
  loses('four knocks wake the house', tap(['cs2', 0, 150], 4, 0.6)),
  loses('so do four rattles', tap('suo_2', 4, 0.6)),
  goesOn(
    'there is no keyhole before the third pull',
    drag('men_1', 'suo_2'),
    wait(0.4),
    pull,
    tap('key-1'),
    pull,
    drag('men_1', 'suo_9'),
    wait(0.4),
    tap(['cs2', 0, 150], 3),
    scan,
    seesNo('bg'),
    tap('man'),
  ),
  wins(
    'a short pull counts, and the key finds its hole from anywhere on the lock',
    swipe('suo_2', 10, -60),
    wait(1.4),
    pull,
    scan,
    pull,
    drag('men_1', 'suo_2'),
    seesNo('WinPage'),
    drag('men_1', ['panel', -110, 60]),
  ),
];
