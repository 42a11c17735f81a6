import { drag, loses, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const pull = [drag('DaZi', { x: 30, y: -150 }), wait(0.6)];
const bend = [swipe('JiaShang', 0, 80), wait(0.6)];

const gift = [drag('Mi', { x: -60, y: 110 }), wait(11)];

const smells = [drag('Yao', { x: -60, y: 110 }), wait(10)];
const snare = [drag(['Tao', 0, -70], { x: -60, y: 130 }), wait(10)];

export const plays = [
  wins(
    '大 becomes a trap, and rice brings the mouse',
    pull,
    bend,
    drag('Mi', 'Tao_Da'),
    wait(1),
    wait(1.6),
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
    'rice let go on the board, and a 大 on top of rice and medicine',
    drag('DaZi', 'Mi'),
    wait(0.6),
    swipe('JiaShang', 25, 50),
    wait(0.6),
    drag('Yao', 'Tao_Da'),
    wait(0.5),
    drag('Mi', ['Tao_Da', 70, -120]),
  ),
  wins('the trap may go to the rice', pull, bend, drag('Tao_Da', 'Mi'), wait(1)),
  loses('who waits too long sees it go', wait(50)),
  loses('rice without a trap is a gift, twice', gift, gift),
  wins('after one gift the mouse comes again', gift, pull, bend, drag('Mi', 'Tao_Da')),
  loses('no mouse eats medicine', smells, smells),
  loses('nor does it stay in a 套', snare, snare),
  wins('each is forgiven once', smells, snare, gift, pull, bend, drag('Mi', 'Tao_Da')),
  wins(
    'who tries the rest first has time enough',
    tap('Mao'),
    drag('DaZi', ['DaZi', 50, 0]),
    tap('Mi'),
    pull,
    swipe('JiaShang', 0, -80),
    drag('Mi', 'Tao_Da'),
    seesNo('Tao_Da/Mi', 0.3),
    bend,
    drag('Mi', { x: 0, y: -420 }),
    drag('Mi', 'Tao_Da'),
  ),
];
