/*
 * Plays level 5: the ways to its meal, the ways to lose it, and touches that must leave it open.
 * Pulling the man out, heating the pot and feeding him are shared moves, and their order matters,
 * because the level refuses fire while he is in 锅 and food before the soup is ready.
 */
import { drag, goesOn, loses, sees, tap, wait, waitFor, wins } from '../../../play/script';

// By the head, as one takes people out of pots.
const out = [drag(['Ren1', -10, 90], { x: -180, y: -250 }), wait(0.5)];
/**
 * HG1 appears when the fire has arrived. The 3 seconds must then cover Huo_01 and the 1.5 seconds
 * before `foodShou`, or `eats` would only get the answer that it is raw.
 */
const heat = [drag('Huo', 'stove'), waitFor('HG1'), wait(3)];

const eats = drag('Ren1', 'mouth');

/**
 * Taps on the pot while the fire is being lit are not counted, so three of them leave
 * `clickGuoNum` at 0 and it still takes two more to turn it over.
 */
export const plays = [
  wins('out of the pot, fire under it, and to its mouth', out, heat, eats),
  wins('fire heats a pot from below too', out, drag('Huo', { x: 60, y: -430 }), wait(4), eats),
  wins(
    'he may sit in the empty pot while it is heated',
    tap('Ren1'),
    sees('HG2'),
    heat,
    tap('Ren1'),
    tap('HG2'),
    eats,
  ),
  loses('a man is no firewood', out, heat, drag('Ren1', 'HG1')),
  loses('a pot that is pushed twice turns over', out, tap('HG2', 2, 1.5)),
  loses(
    'so does one full of soup, but not while the fire is being lit',
    out,
    drag('Huo', 'stove'),
    tap('HG2', 3, 0.2),
    waitFor('HG1'),
    wait(3),
    tap('HG2', 2),
  ),
  goesOn(
    'nobody is cooked, and nothing is eaten raw',
    drag('plum', 'Ren1'),
    tap('guoclick', 2),
    drag('Huo', 'stove'),
    wait(0.5),
    drag('Ren1', 'mouth'),
    tap('Ren1'),
    drag('Ren1', 'Huo'),
    sees('Guo'),
    out,
    drag('Ren1', 'mouth'),
    tap('Ren1'),
    tap('HG2'),
    sees('Huo'),
  ),
];
