/*
 * Plays the kitten level by script: three ways to get the rice in and win, four quick taps that
 * lose, and one run in which the other things are tapped after the rice is out.
 */
import { drag, goesOn, hold, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

/**
 * From (0, -400) this is a way of about 198, well past the 30 a swipe needs.
 */
const out = drag('wei', { x: 130, y: -250 }, 1.2);

export const plays = [
  wins('the rice held for a moment, and it hops into the pot', hold('wei', 0.8)),
  wins('pulled out and put down, then let go once more', out, wait(0.5), tap('wei')),
  wins(
    'put down on the salt, it can still be taken',
    drag('wei', 'yan', 1.2),
    wait(0.5),
    tap('wei'),
  ),
  loses('pepper in hot water', tap('jiao')),
  loses('salt in hot water', tap('yan')),
  loses('a kitten is no rice', tap('tou')),
  loses('a quick tap on the rice takes the kitten with it', tap('wei')),
  goesOn(
    'nothing else goes in once the rice is out, and it does not hurry',
    drag('wei', 'pot'),
    tap('ren'),
    out,
    tap('jiao'),
    tap('yan'),
    tap('tou'),
    wait(3),
    sees('jiao'),
    seesNo('zhou/full'),
  ),
];
