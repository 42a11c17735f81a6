/*
 * Plays the level through by touches and checks how each attempt ends: won, lost or still going
 * on. The waits leave room for the level's own animations, during which touches may be ignored.
 */
import { drag, goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';

/**
 * Each layer slides for 0.5 seconds and fades for 0.5, so 1.2 seconds see it gone before the next
 * touch.
 */
const undress = [swipe('ren_1', 0, 120), wait(1.2), swipe('ren_3', 0, -120), wait(1.2)];

export const plays = [
  wins(
    'a bull runs at red shorts, wherever they are',
    undress,
    drag('ren_5', { x: 60, y: 60 }),
    wait(1),
    tap('Niu'),
    wait(1.2),
    wait(1),
    wait(1),
  ),
  wins(
    'also when they lie under his nose',
    undress,
    drag('ren_5', 'Niu'),
    wait(1),
    tap('ren_5'),
    wait(3),
  ),
  wins(
    'who drops them behind himself gets a ride',
    undress,
    swipe('ren_5', -140, 0),
    wait(1),
    tap('Niu'),
    wait(5),
  ),
  loses('a man without red is what he runs at', tap('Niu')),
  loses('so is one whose shorts can be seen', undress, tap('Niu')),
  goesOn(
    'nobody loses his shorts before the rest',
    drag('Niu', 'Ren'),
    tap('ren_1'),
    wait(1.2),
    swipe('ren_3', 0, 120),
    wait(1.2),
    swipe('ren_1', 0, 120),
    wait(1.2),
    drag(['Ren', 0, 10], { x: 100, y: 0 }),
    wait(1.2),
    sees('ren_3'),
  ),
];
