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

const pullYan = [drag('Ji_Yan/Yan', { x: 60, y: -400 }), wait(0.8)];
const slideHuo = [swipe('Huo/HuoChild', -140, 0), wait(1.3)];
const speak = drag('Ji_Yan/Yan', 'zhadan2');
const across = (side: number) =>
  trace(
    [
      { x: side * 330, y: 300 },
      { x: side * 120, y: 235 },
    ],
    0.3,
  );

/** The first cut is only tried. */
const warned = [across(1), wait(1.2), sees('line2')];

export const plays = [
  wins('fire goes, words come', pullYan, slideHuo, speak),
  wins('the fire may go first', slideHuo, pullYan, speak),
  wins('without the fire the words need no second way', slideHuo, speak),
  wins('the other character may go to the words', slideHuo, drag({ x: 40, y: 10 }, 'Ji_Yan/Yan')),
  wins('the fire goes out on the right as well', swipe('HuoChild', 110, -60), wait(2), speak),
  ...[-75, -150, 60, 155].map((x) =>
    wins(
      `let go at ${x}, beside its new place or on it`,
      slideHuo,
      drag('Ji_Yan/Yan', { x, y: 10 }),
    ),
  ),
  wins('nobody has to wait until the fire has danced', swipe('Huo/HuoChild', -140, 0), speak),
  wins(
    'while the fire sits there the words come back, and no clock begins',
    drag('Ji_Yan/Yan', { x: -60, y: 10 }),
    wait(4),
    seesNo('Ji_Shi10'),
    seesNo('Ji_Shi9'),
    sees('Ji_Shi'),
    slideHuo,
    speak,
  ),
  wins('a green wire leaves a little time', slideHuo, warned, pullYan, across(1), wait(0.6), speak),
  wins(
    'a wire that is tapped is not cut, and without the fire a stroke is warned of anew',
    tap({ x: -235, y: 200 }),
    warned,
    slideHuo,
    wait(1),
    tap({ x: 235, y: 200 }),
    wait(2),
    across(-1),
    wait(2),
    tap('bomb'),
    speak,
  ),
  loses('the wires without the fire', slideHuo, warned, across(-1)),
  loses('the yellow wire', warned, across(-1)),
  loses('the green wire takes the words along', warned, across(1)),
  loses('a clock that runs out', pullYan, wait(12)),
  loses('cut in panic at zero', warned, pullYan, wait(11.2), across(1)),
  goesOn(
    'nothing begins by a tap, and a fire pushed right comes back',
    tap('bomb'),
    tap('Ji_Yan/Yan'),
    swipe('Huo/HuoChild', 60, 0),
    wait(0.4),
    tap('police'),
    tap('grandma'),
    sees('Ji_Shi'),
    seesNo('Ji_Shi10'),
  ),
];
