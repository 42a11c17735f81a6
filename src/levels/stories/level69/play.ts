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

const open = (i: number) => [swipe(`he_${i}`, 30, 60), wait(2.2)];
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
  wait(2.6),
];
const give = (name: string) => drag(name, 'shang');
/** First he asks for something dearer. */
const insist = (name: string) => [give(name), wait(1.5), give(name)];

export const plays = [
  wins('two cuts make a cake dear', open(3), cut('gao'), cut('gao'), give('gaoCopy2')),
  wins('the other half will do as well', open(3), cut('gao'), cut('gao'), give('gaoCopy1')),
  wins(
    'the knife opens boxes, and a finger calls it to the cake',
    trace([knife, 'he_1'], 0.4),
    wait(2.2),
    sees('shi'),
    trace(
      [
        ['he_3', -85, 0],
        ['he_3', 40, 5],
      ],
      0.3,
    ),
    wait(2.2),
    sees('gao'),
    swipe('gao', 90, -10),
    wait(2.6),
    sees('gao/dear'),
    swipe('gao', -40, -90),
    wait(2.6),
    give('gaoCopy1'),
  ),
  wins(
    'every better offer is only too cheap',
    open(1),
    give('shi'),
    wait(1.5),
    cut('shi'),
    give('shi'),
    wait(1.5),
    open(2),
    give('jin'),
    wait(1.5),
    open(3),
    give('gao'),
    wait(1.5),
    cut('gao'),
    give('gao'),
    wait(1.5),
    cut('gao'),
    give('gaoCopy2'),
  ),
  loses('nobody wants a stone', open(1), insist('shi')),
  loses('a jade is worth running away with', open(1), cut('shi'), insist('shi')),
  loses('he has gold enough', open(2), insist('jin')),
  loses('a whole cake is cheap', open(3), insist('gao')),
  loses('one cut is not dear enough', open(3), cut('gao'), insist('gao')),
  goesOn(
    'boxes rattle, things go home, and gold can not be cut',
    tap('he_1', 2),
    tap('shang'),
    wait(1.2),
    tap(['seller', 0, 180]),
    open(2),
    cut('jin'),
    swipe('jin', 0, 90),
    wait(0.8),
    tap(knife),
    trace([knife, { x: 170, y: -470 }, 'shang'], 0.3),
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
