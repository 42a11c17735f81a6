import { drag, goesOn, hold, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

const dressed = [drag(['Ren', 0, -40], 'Sheep1', 0.8), wait(3)];
const snatched = [drag(['Ren', 0, -40], 'Sheep1', 0.06), wait(3)];
const charge = [tap('DouNiu'), wait(5)];
const mend = [1, 2, 3, 4].flatMap((i) => [drag(`bone${i}`, 'gateSheld'), wait(0.3)]);

export const plays = [
  wins('the shorts for a sheep, the bull, and the sheep into the fence', dressed, charge, mend),
  wins('the shorts are snatched off', snatched, charge, mend),
  loses('a sheep runs off through the hole', tap('Sheep2', 2, 1.5)),
  loses('nobody mends a fence in red', tap('Ren', 2, 1.5)),
  loses('the bull goes for the man in red', tap('DouNiu', 2, 1.5)),
  loses(
    'teased twice, the bull takes whom he finds',
    drag(['Ren', 0, -40], { x: 0, y: 560 }, 0.8),
    wait(3),
    tap('DouNiu', 2, 1),
  ),
  goesOn(
    'the shorts can lie anywhere, and so can the pieces',
    drag('Sheep1', 'gateSheld'),
    hold('Ren', 0.8),
    sees('Ren/worn'),
    drag(['Ren', 0, -40], 'DouNiu'),
    seesNo('Ren/worn'),
    wait(3),
    tap('Ren'),
    drag('pants', { x: 0, y: 560 }),
    tap('DouNiu'),
    wait(3),
    drag('pants', 'gateSheld'),
    drag('pants', 'Sheep2'),
    wait(2),
    tap('Sheep1'),
    charge,
    drag('bone3', { x: -300, y: 300 }),
    drag('bone3', 'gateSheld'),
    tap('bone2'),
    tap('Ren'),
    seesNo('winNode'),
  ),
];
