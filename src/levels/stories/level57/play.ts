import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const ready = [wait(1.9), wait(2.6)];
const fair = [swipe('Cheng/He', -90, 0), wait(1.4)];
const onScale = 'Cheng/chengArea';
const cut = [
  drag('GuaNode', 'caiban'),
  drag('MaiJia/qi', { x: 175, y: -240 }),
  drag('MaiJia/qi', { x: 175, y: -510 }),
  wait(0.3),
];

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
  loses(
    'a scale with 禾 in it cheats, and cheats again',
    ready,
    drag('GuaNode', onScale),
    wait(6),
    drag('GuaNode', { x: -20, y: -200 }),
    wait(0.5),
    drag('GuaNode', onScale),
  ),
  goesOn(
    'the buyer lets it pass once',
    ready,
    drag('GuaNode', onScale),
    wait(6),
    fair,
    seesNo('Cheng/He'),
    sees('Cheng/ChengLabel'),
  ),
  loses(
    'he cuts it himself when he has to wait',
    ready,
    drag('GuaNode', 'caiban'),
    tap('MaiJia/btn', 2, 2),
  ),
  goesOn(
    'all can be put aside again',
    ready,
    tap('MaiJia/btn'),
    tap('Cheng/He'),
    swipe('Cheng/He', 90, 0),
    drag('GuaNode', 'caiban'),
    drag('GuaNode', { x: -20, y: -200 }),
    fair,
    seesNo('Cheng/He'),
    drag('GuaNode', onScale),
    wait(1),
    drag('GuaNode', { x: -20, y: -200 }),
    wait(1),
  ),
];
