/*
 * Plays the level by drags, swipes and taps, and states for each run whether it wins, loses or
 * goes on. Each begins with ready, since the arrival takes 9 seconds in which nothing can be
 * moved. The order of the steps matters: 禾 goes before or after the weighing, and a melon has to
 * be on the board before the knife can part it.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const ready = wait(9.2);
const fair = [swipe('Cheng/He', -90, 0), wait(1.4)];
const onScale = 'Cheng/chengArea';
/**
 * Clear of both tray and board: the tray ends at y -71 above it and the board at -285 below.
 */
const aside = { x: 70, y: -180 };
/**
 * The knife goes 270 down through the melon, so it falls into GuaL and GuaR.
 */
const cut = [
  drag('GuaNode', 'caiban'),
  drag('MaiJia/qi', { x: 175, y: -240 }),
  drag('MaiJia/qi', { x: 175, y: -510 }),
  wait(0.3),
];

/**
 * The sums that decide: 10 + 5 = 15 on the fair scale, 10 * 1.5 = 15 on the other, and (10 + 2.5)
 * * 1.5 = 18.75, which falls to 15 once GuaTR is off again.
 */
export const plays = [
  wins(
    'a fair scale, a melon and a half',
    ready,
    fair,
    cut,
    sees('GuaL'),
    drag('GuaNode', onScale),
    wait(0.5),
    drag('GuaL', onScale),
  ),
  wins(
    'a knife let go on a melon cuts it, and is not in the way',
    ready,
    fair,
    drag('GuaNode', 'caiban'),
    drag('MaiJia/qi', 'caiban'),
    wait(0.5),
    drag('GuaL', onScale),
    drag('GuaNode', onScale),
  ),
  wins(
    'whoever weighs first and then looks at the scale is right too',
    ready,
    cut,
    drag('GuaL', onScale),
    drag('GuaNode', onScale),
    wait(0.5),
    fair,
  ),
  loses('a scale with 禾 in it cheats', ready, drag('GuaNode', onScale)),
  loses(
    'it cheats also when something is taken off it',
    ready,
    cut,
    drag('MaiJia/qi', { x: 345, y: -385 }),
    drag('MaiJia/qi', { x: 5, y: -385 }),
    wait(0.3),
    drag('GuaTR', onScale),
    drag('GuaNode', onScale),
    wait(0.5),
    drag('GuaTR', aside),
  ),
  loses(
    'the buyer cuts it himself when he is asked, also once it is weighed',
    ready,
    fair,
    drag('GuaNode', 'caiban'),
    drag('GuaNode', onScale),
    wait(0.5),
    tap('MaiJia/btn'),
  ),
  loses(
    'he cuts it himself when somebody takes it up again',
    ready,
    drag('GuaNode', 'caiban'),
    tap('GuaNode'),
  ),
  goesOn(
    'all can be put aside again, and is cut on the board only',
    ready,
    tap('MaiJia/btn'),
    tap('Cheng/He'),
    swipe('Cheng/He', 90, 0),
    sees('Cheng/He'),
    drag('GuaNode', 'caiban'),
    drag('GuaNode', aside),
    tap('MaiJia/btn'),
    fair,
    seesNo('Cheng/He'),
    drag('GuaNode', onScale),
    wait(1),
    drag('MaiJia/qi', { x: -190, y: 200 }),
    drag('MaiJia/qi', { x: -190, y: -100 }),
    drag('GuaNode', aside),
    seesNo('GuaL'),
  ),
];
