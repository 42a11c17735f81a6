/*
 * Plays the level by script and names how each run should end.
 */
import { drag, goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

/**
 * Swipes count upwards as positive. A pull must pass 80, so 140 decides the level and 60 does not.
 */
export const plays = [
  wins(
    'four mouths for the hero',
    ...[1, 2, 3, 4].flatMap((number) => [drag(`gu_${number}`, 'wuArea'), wait(0.3)]),
  ),
  loses('a staff is no spring', drag('gu_1', 'wuArea'), wait(0.3), swipe('Bang', 0, 140)),
  loses('never pull the leg of a demon', swipe(['GuTui', 0, -20], 0, -140)),
  goesOn(
    'short pulls and mouths that miss',
    swipe('Bang', 0, 60),
    wait(3),
    swipe(['GuTui', 0, -20], 0, -60),
    drag('gu_1', 'rock'),
    tap('WuLeft'),
  ),
];
