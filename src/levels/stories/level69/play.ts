/*
 * Plays the shop by script through its endings: either half of the cake wins, while the stone, the
 * jade, the gold and a cake with fewer than two cuts lose. The last two runs try what should not
 * end the level, such as rattling boxes, cutting gold, or letting go above the merchant. The waits
 * matter, for a step that comes during an animation may find the level locked.
 */
import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  trace,
  wait,
  wins,
} from '../../../play/script';

/**
 * The swipe is about 67 long where 15 is enough, and the wait outlasts the 2.1 seconds until the
 * thing lies ready.
 */
const open = (i: number) => [swipe(`he_${i}`, 30, 60), wait(2.2)];
/**
 * Below the first box, on ground where a finger gets the knife.
 */
const knife = { x: -290, y: -430 };
/** From the floor up over it. */
const cut = (name: string) => [
  trace(
    [
      [name, -10, -190],
      [name, 20, 120],
    ],
    0.3,
  ),
  wait(3.2),
];
/**
 * Touching him is enough; it need not be let go there.
 */
const give = (name: string) => drag(name, 'shang');

export const plays = [
  wins('two cuts make a cake dear', open(3), cut('gao'), cut('gao'), give('gaoCopy2')),
  wins('the other half will do as well', open(3), cut('gao'), cut('gao'), give('gaoCopy1')),
  wins(
    'the knife opens a box, and its way to the cake may lead over the gold',
    open(1),
    open(2),
    trace([knife, 'he_3'], 0.4),
    wait(2.2),
    trace([knife, { x: 55, y: -265 }], 0.4),
    wait(3.2),
    sees('gao/dear'),
    cut('gao'),
    give('gaoCopy1'),
  ),
  loses('nobody wants a stone', open(1), give('shi')),
  loses('a jade is worth running away with', open(1), cut('shi'), give('shi')),
  loses('he has gold enough', open(2), give('jin')),
  loses('a whole cake is cheap', open(3), give('gao')),
  loses('one cut is not dear enough', open(3), cut('gao'), give('gao')),
  loses('what only passes him is his', open(2), trace(['jin', 'shang', { x: -200, y: 200 }], 0.3)),
  goesOn(
    'what is let go above him only goes home',
    open(3),
    trace(['gao', { x: 60, y: 100 }, { x: 320, y: 20 }], 0.5),
    wait(4),
  ),
  goesOn(
    'boxes rattle, things go home, and gold can not be cut',
    tap('he_1', 2),
    tap('shang'),
    wait(1.2),
    tap(['seller', 0, 180]),
    open(2),
    cut('jin'),
    swipe('jin', 0, 90, 0.1),
    wait(0.8),
    drag('jin', { x: -200, y: 200 }),
    wait(0.4),
    sees('jin'),
    open(1),
    cut('shi'),
    cut('shi'),
    open(3),
    seesNo('gaoCopy1'),
    cut('gao'),
    cut('gao'),
    cut('gaoCopy2'),
    tap('gaoCopy1'),
    drag('gaoCopy1', { x: 0, y: 200 }),
    sees('gaoCopy1'),
  ),
];
