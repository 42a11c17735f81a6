/*
 * Scripted runs through the level, with the ending expected of each. A run names its outcome, then
 * lists touches and waits in the order they are played. The waits are part of the test: after the
 * bird, 2.6 seconds are enough for a win, while 2.2 in a losing run are not.
 */
import { drag, goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';

const bird = drag('niaoMove', 'Zhi');
/**
 * Runs pass this list beside single steps; the wait belongs to it, so the next step comes after
 * the ladder has moved.
 */
const ladder = [swipe('TiNode', 0, -90), wait(1.1)];

export const plays = [
  wins('a bridge, a ladder, and up he goes', bird, wait(2.6), ladder, tap('NiuLang')),
  wins(
    'the ladder may come first, and go up and down',
    swipe('TiNode', 30, 90),
    wait(1.1),
    swipe('TiNode', 45, 30),
    wait(1.1),
    tap('NiuLang'),
    wait(1.5),
    ladder,
    bird,
    wait(2.6),
    tap('NiuLang'),
  ),
  loses('a ladder without a bridge leads nowhere', ladder, tap('NiuLang')),
  loses('neither does one whose birds are on their way', ladder, bird, wait(2.2), tap('NiuLang')),
  goesOn(
    'all wait for the ladder, the bird and her',
    swipe('TiNode', 0, -90),
    wait(0.8),
    tap('NiuLang', 1, 0),
    wait(0.5),
    bird,
    wait(0.2),
    tap('NiuLang'),
    tap('ZhiNv', 1, 0.1),
    tap('NiuLang'),
  ),
  goesOn(
    'nobody knows what to do',
    tap('NiuLang'),
    wait(1.5),
    tap('ZhiNv'),
    wait(1.5),
    drag('niaoMove', 'NiuLang'),
    wait(0.5),
    sees('Niao'),
    tap('LaoNiu'),
    ladder,
    drag('NiuLang', 'ZhiNv'),
    tap('xi'),
  ),
];
