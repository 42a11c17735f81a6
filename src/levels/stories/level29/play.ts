/*
 * Lists scripted ways through the mouse level together with the ending they must reach. The wins
 * share `pull`, which takes 大 out of 套, and `bend`, which makes it a trap; the two are separate so
 * that 大 can also be dropped somewhere else in between. The losses leave the trap out and put
 * something in the mouse's way, or simply wait.
 */
import { drag, loses, swipe, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * The level is locked while 大 changes, so the stroke is swiped after the 0.6 s.
 */
const pull = [drag('DaZi', { x: 30, y: -150 }), wait(0.6)];
const bend = [swipe('JiaShang', 0, 80), wait(0.6)];
/** Long before the mouse has run off. */
const soon = waitFor('LosePage', 8);

/**
 * The second play shows that poisoned rice is bait as well: changeMiToJia does not ask about
 * poison, while touchMi does.
 */
export const plays = [
  wins(
    '大 becomes a trap, and rice brings the mouse',
    pull,
    bend,
    drag('Mi', 'Tao_Da'),
    wait(1.4),
    wait(1),
    wait(1),
  ),
  wins(
    'also where 套 has been moved, and with rice that smells',
    drag(['Tao', 0, -70], { x: 40, y: 350 }),
    drag('Yao', 'Mi'),
    wait(1.4),
    pull,
    bend,
    drag('Mi', 'Tao_Da'),
  ),
  wins(
    'rice may lie on the board as well, and a 大 on rice that is taken away',
    drag('DaZi', 'Mi'),
    wait(0.6),
    drag('Mi', { x: 200, y: -300 }),
    swipe('JiaShang', 25, 50),
    wait(0.6),
    drag('Mi', ['Tao_Da', 70, -120]),
  ),
  wins(
    'rice that lies where 大 becomes a trap is its bait',
    drag('DaZi', ['Mi', 0, 80]),
    wait(0.6),
    bend,
  ),
  wins('the trap may go to the rice', pull, bend, drag('Tao_Da', 'Mi'), wait(1)),
  wins(
    'a trap right above the rice is only pushed',
    drag('DaZi', ['Mi', 0, 240]),
    wait(0.6),
    bend,
    swipe('Tao_Da', 0, -45),
  ),
  wins(
    'what is put down under its nose the mouse does not notice',
    wait(2.2),
    drag('Mi', ['Shu', 0, -50]),
    wait(1),
    pull,
    bend,
    drag('Mi', 'Tao_Da'),
  ),
  loses('who waits too long sees it go', tap('Mao'), drag('DaZi', ['DaZi', 50, 0]), wait(11)),
  loses('rice without a trap is a gift', drag('Mi', { x: -60, y: 110 }), soon),
  loses('no mouse eats medicine', drag('Yao', { x: -60, y: 110 }), soon),
  loses('nor rice with medicine', drag('Yao', 'Mi'), wait(1.4), drag('Mi', { x: 0, y: 50 }), soon),
  loses('nor does it stay in a 套', drag(['Tao', 0, -70], { x: -60, y: 130 }), soon),
];
