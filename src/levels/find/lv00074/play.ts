/*
 * Plays the level in two ways: one run holds all ten things and wins, the other only taps and
 * swipes and must go on unfinished.
 */
import { goesOn, hold, sees, swipe, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * Each hold lasts a little longer than the half second that is needed.
 */
const find = (...names: string[]) => names.map((name) => hold(name, 0.6));
const toTheSky = swipe({ x: 0, y: 100 }, 0, -250);
/**
 * Undoes toTheSky and 20 more, so the second one in a row leads on to the nearest things.
 */
const toTheGround = swipe({ x: 0, y: -150 }, 0, 270);

export const plays = [
  wins(
    'everything of today is held, also the elephant',
    find('erweima', 'wurenji', 'zipaigan', 'erji', 'naicha'),
    tap('tvOpen'),
    find('xiandaiju'),
    // It may be about to leave, and comes again; found, it stays.
    ...[1, 2].flatMap(() => [waitFor('daxiang', 12), hold('daxiang', 0.6)]),
    toTheSky,
    find('luyouqi'),
    toTheGround,
    toTheGround,
    find('saodiji', 'waimai'),
  ),
  goesOn(
    'who only taps finds nothing',
    tap('erweima'),
    swipe('erji', 60, 30),
    swipe('wurenji', -60, -40),
    tap('tvOpen'),
    sees('gongtingju'),
    tap(['dashu', 0, 90]),
    tap('cicada'),
    wait(1),
    tap('redDoor'),
    wait(1),
    tap(['blueDoor', -30, -10]),
    wait(1),
    toTheGround,
    tap('xiaodi'),
  ),
];
