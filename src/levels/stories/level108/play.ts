/*
 * Plays the level through by script: each entry has a title and a run of finger steps and waits,
 * and the call around it names the outcome, won, lost or still going on.
 */
import { goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

/**
 * Gives two steps at once, a pull of 140 units straight up and a pause; up(0) at the end of a play
 * adds no waiting time.
 */
const up = (seconds: number) => [swipe('liang', 0, 140), wait(seconds)];

export const plays = [
  wins('off with the hat, and out with the tongue', up(1.2), up(2), wait(2.5), wait(2)),
  wins(
    'it is not too late after two answers',
    tap('ru_2'),
    wait(4),
    up(1.2),
    tap('ru_3'),
    wait(4),
    up(0),
  ),
  wins(
    'hat and tongue come out whichever way they are pulled',
    swipe('liang', 120, -20),
    wait(1.2),
    swipe('liang', -220, -130),
  ),
  wins('a pull at the hat counts while the others talk', tap('liang'), wait(2), up(6), up(2)),
  loses(
    'three answers are too many',
    tap('ru_1'),
    wait(4),
    tap('ru_4'),
    wait(4),
    tap('ru_3'),
    wait(2.4),
  ),
  loses(
    'who only mumbles drowns',
    tap('liang'),
    wait(6),
    up(1.2),
    tap('liang'),
    wait(6),
    tap('liang'),
  ),
  goesOn(
    'the lord may be asked, and a finger that slips says nothing',
    tap('quan', 4, 0.7),
    tap('ru_1'),
    wait(1),
    tap('ru_2'),
    tap('quan'),
    wait(3),
    [1, 2, 3].flatMap(() => [swipe('liang', 12, -4), wait(1)]),
  ),
];
