/*
 * Scripts whole games of level59 from shared steps: pull the cap, scratch or rub it, drag out the
 * prize. The plays cover both orders of giving, the ring, the time limit, and bottles offered to
 * someone who already has one.
 */
import type { Target } from '../../../play/player';
import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  slipOn,
  swipe,
  tap,
  trace,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

/**
 * The swipe is about 143 long, over the 100 that PingChild asks for; one of 60 does nothing. The
 * last wait outlasts the 0.3 seconds in which Gai grows.
 */
const pull = [swipe('PingChild', 130, 60), waitFor('Gai'), wait(0.4)];
/**
 * A scratch plays for 0.7 seconds, so each has ended before the next begins.
 */
const scratch = [1, 2, 3].flatMap(() => [swipe('Gai', 120, 0), wait(0.9)]);
/** To and fro, without lifting the finger, and in a hurry. */
const rub = [
  trace([['Gai', -60, -50], ...[60, -60, 60, -60, 60].map((x): Target => ['Gai', x, -50])], 0.1),
  wait(2.2),
];
/**
 * Ping2 turns into Ping3 after 35, so a drag of 80 is enough.
 */
const prize = [drag('Ping2', ['Ping2', 0, 80]), waitFor('Ping3'), wait(0.3)];

export const plays = [
  wins(
    'the cap wins another bottle, and each gets one',
    pull,
    rub,
    prize,
    drag('Ping', 'Ren1'),
    wait(0.5),
    drag('Ping3', 'Ren2'),
  ),
  wins(
    'the prize goes from the cap straight to her',
    pull,
    rub,
    drag('Ping2', 'Ren2'),
    wait(0.5),
    drag('Ping', 'Ren1'),
  ),
  loses('a ring with a patch leaks', drag('Quan', 'Ren2')),
  loses(
    'one bottle is not enough for two, and its cap stays on',
    // In its middle is the cap.
    drag(['Ping', -60, -50], 'Ren1'),
    wait(0.5),
    swipe('PingChild', 130, 60),
    seesNo('Gai'),
    wait(20),
  ),
  loses('nobody can wait for ever', wait(22)),
  goesOn('but whoever just finds the cap has all the time', wait(21.1), pull, wait(10)),
  goesOn(
    'a bottle is kept by whoever has it, and a second one stays where it is let go',
    tap('Ping'),
    tap('Quan'),
    slipOn('Quan'),
    tap('Ren2'),
    swipe('PingChild', 60, 0),
    wait(0.3),
    seesNo('Gai', 0.1),
    pull,
    scratch,
    prize,
    drag('Ping3', 'Ren1'),
    drag('Ping', 'Ren1'),
    drag('Quan', 'Ren1'),
    wait(0.4),
    sees('Ping', 0.1),
  ),
];
