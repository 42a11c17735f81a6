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
