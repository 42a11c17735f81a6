import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const uses = (man: string) => [drag(man, 'door'), wait(7.5)];
const last = [uses('ren1'), uses('ren3'), drag('ren2', 'door'), wait(2)].flat();

export const plays = [
  wins('one by one, and the last one a step further', last, swipe('ren2', 8, 90)),
  wins('a nudge is enough, also after half a minute', last, wait(32), swipe('ren2', 4, 28)),
  loses('who stands too far away is too late in the end', last, tap('ren2'), wait(20)),
  loses(
    'two do not fit through the door, as the aunt has said',
    drag('ren1', 'ren2'),
    wait(0.5),
    drag('ren2', 'door'),
    wait(1.5),
    drag('ren2', 'door'),
  ),
  loses(
    'three do not either',
    drag('ren1', 'ren2'),
    wait(0.5),
    drag('ren3', 'ren2'),
    wait(0.5),
    drag('ren2', 'door'),
    wait(1.5),
    drag('ren2', 'door'),
  ),
  goesOn(
    'friends can part again, and nobody gets in while somebody is inside',
    tap('board'),
    tap('cs2/room'),
    drag('ren1', 'ren2'),
    wait(0.5),
    drag('ren1', { x: -200, y: -450 }),
    wait(0.5),
    drag('ren2', 'door'),
    wait(3),
    drag('ren1', 'door'),
    tap('ren3'),
    tap('Ayi'),
    wait(4),
    sees('ren1'),
    seesNo('ren2'),
  ),
];
