import { drag, loses, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const pull = [drag('DaZi', { x: 30, y: -150 }), wait(0.6)];
const bend = [swipe('JiaShang', 0, 80), wait(0.6)];

const gift = [drag('Mi', { x: -60, y: 110 }), wait(11)];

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
  loses('who waits too long sees it go', wait(13)),
  loses('rice without a trap is a gift, twice', gift, gift),
  wins('after one gift the mouse comes again', gift, pull, bend, drag('Mi', 'Tao_Da')),
  loses('no mouse eats medicine', drag('Yao', { x: -60, y: 110 }), wait(6)),
  loses('nor does it stay in a 套', drag(['Tao', 0, -70], { x: -60, y: 130 }), wait(6)),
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
