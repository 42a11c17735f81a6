import { drag, goesOn, hold, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const mountains = [
  drag('shan', 'painterMountain'),
  wait(0.8),
  swipe('shan', 300, 0, 0.6),
  wait(1.8),
];
const birds = [drag('jue', 'painterBriedTrigger'), wait(0.9), swipe('jue', -260, 0), wait(1.2)];
const path = [drag('jing', 'jingTrigger'), wait(0.9), swipe('jing', 0, -60), wait(2.8)];
const people = [drag('mie', 'peopleTrigger'), wait(0.9), swipe('mie', 0, 200), wait(1.2)];
const boat = [drag('zhou', 'sinkTrigger'), wait(2)];
const fisher = [drag('weng', 'sinkShipTrigger'), wait(0.9), swipe('weng', -80, 0), wait(1.2)];
const cold = [drag('han', 'skyTrigger'), wait(0.9)];

export const plays = [
  wins(
    'the poem in its order',
    mountains,
    birds,
    path,
    people,
    boat,
    fisher,
    cold,
    drag('yu', 'han'),
    wait(8),
  ),
  wins(
    'wiped from beside the walkers, and cold comes from the river',
    mountains,
    birds,
    path,
    drag('mie', { x: 10, y: -60 }),
    wait(1.5),
    swipe('mie', 0, 200),
    wait(1.2),
    boat,
    fisher,
    drag('han', { x: -200, y: -160 }),
    wait(2.2),
    drag('yu', 'boat'),
    wait(8),
  ),
  wins(
    'all find their places from the other side, and rain comes before the cold',
    drag('shan', { x: 250, y: 200 }),
    wait(1.8),
    swipe('shan', 300, 0, 0.6),
    wait(1.8),
    birds,
    drag('jing', { x: -250, y: -60 }),
    wait(2),
    swipe('jing', 0, -60),
    wait(2.8),
    people,
    drag('zhou', { x: 250, y: -180 }),
    wait(2.6),
    fisher,
    drag('yu', 'river'),
    wait(2.2),
    drag('han', 'river'),
    wait(8),
  ),
  goesOn(
    'nothing comes before its time',
    drag('yu', 'skyTrigger'),
    drag('zhou', 'sinkTrigger'),
    wait(1),
    seesNo('boat'),
    drag('shan', 'painterMountain'),
    wait(0.8),
    // Pushed the wrong way, and not far enough.
    swipe('shan', -100, 60),
    swipe('shan', 60, 0),
    tap('shan', 2),
    hold('shan', 1),
    wait(0.5),
    swipe('shan', 300, 80, 0.6),
    wait(1.5),
    sees('briedMask'),
    drag('jue', 'sinkTrigger'),
    wait(9),
    sees('spot'),
  ),
];
