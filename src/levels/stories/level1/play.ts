/*
 * Lists whole games with the outcome each must have: won, lost, or still going on. Every entry is
 * a title followed by its steps in order.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const uses = (man: string) => [drag(man, 'door'), wait(7.5)];
/**
 * Who is last depends on the order of arrival and not on the name, so here it is ren2.
 */
const last = [uses('ren1'), uses('ren3'), drag('ren2', 'door')].flat();

/**
 * A push has to exceed 24, so 28 is enough, and 15 s is just short of the 15.6 s at which he
 * loses.
 */
export const plays = [
  wins('one by one, and the last one a step further', last, wait(2), swipe('ren2', 8, 90)),
  wins('a nudge is enough, also in the last moment', last, wait(15), swipe('ren2', 4, 28)),
  wins('who pushes him before he has arrived', last, swipe('ren2', 0, 90)),
  loses('who stands too far away is too late in the end', last, wait(2), tap('ren2')),
  loses('two do not fit through the door', drag('ren1', 'ren2'), wait(0.5), drag('ren2', 'door')),
  loses(
    'three do not either',
    drag('ren1', 'ren2'),
    wait(0.5),
    drag('ren3', 'ren2'),
    wait(0.5),
    drag('ren2', 'door'),
  ),
  loses(
    'nor do two friends with a third one below',
    drag('ren1', 'ren2'),
    wait(0.5),
    drag('ren2', 'ren3'),
    wait(0.5),
    drag('ren3', 'door'),
  ),
  goesOn(
    'nobody gets in while somebody is inside',
    tap('board'),
    tap('cs2/room'),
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
