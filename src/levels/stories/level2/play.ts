/*
 * Plays the level by script: each entry has a title, the steps of a finger and the end it must
 * reach, be it won, lost or still going on. The steps name nodes of the scene, so a renamed node
 * breaks them.
 */
import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  trace,
  wait,
  wins,
} from '../../../play/script';

const pull = [swipe('suo_2', 0, -130), wait(1.4)];
/**
 * Longer than the 2.4 seconds of the scanning clip.
 */
const scan = wait(3);

/**
 * The third losing script adds up one tap, a short swipe, an askew one and an upward one to four
 * rattles; the good pull between them takes none away. Its waits of 0.6 outlast a rattle.
 */
export const plays = [
  wins('three pulls and the dot', pull, pull, scan, pull, sees('bg'), drag('men_1', 'bg')),
  wins(
    'any part of the lock can be pulled, and a finger that stays down pulls again',
    trace(
      [
        ['panel', -70, 60],
        ['panel', -50, -60],
        ['panel', -50, -80],
      ],
      1.5,
    ),
    wait(4),
    swipe(['panel', 60, 100], 0, -130),
    sees('bg', 1.4),
    drag('men_1', 'bg'),
  ),
  loses('four knocks wake the house', tap(['cs2', 0, 150], 4, 0.6)),
  loses('so do four rattles', tap('suo_2', 4, 0.6)),
  loses(
    'pulls in between, too short or askew, make up for nothing',
    tap('suo_2', 1, 0.6),
    swipe('suo_2', 0, -90),
    wait(0.6),
    pull,
    swipe('suo_2', 60, -130),
    wait(0.6),
    swipe('suo_2', 0, 130),
  ),
  goesOn(
    'there is no keyhole before the third pull, and the dot may be tapped',
    tap('men_1', 5, 0.6),
    drag('men_1', 'suo_2'),
    wait(0.4),
    pull,
    tap('key-1'),
    pull,
    drag('men_1', 'suo_9'),
    wait(0.4),
    tap(['cs2', 0, 150], 4),
    scan,
    seesNo('bg'),
    tap('man'),
  ),
  wins(
    'a lock that has been pulled once too often feels nothing more, and still takes the key',
    pull,
    pull,
    scan,
    pull,
    pull,
    tap('suo_2', 5, 0.6),
    drag('men_1', ['panel', -110, 60]),
  ),
];
