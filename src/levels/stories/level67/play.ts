import { drag, goesOn, sees, seesNo, swipe, tap, trace, wait, wins } from '../../../play/script';

const tree = [drag('nan', 'treeCreateTrigger'), wait(0.8), swipe('nan', 0, 150), wait(1)];
const [here, there] = [
  { x: 60, y: 60 },
  { x: -120, y: 80 },
];
const rub = trace(['chun', there, here, there], 0.3);
const spring = [drag('chun', 'treeRightTrigger'), wait(0.9), rub, wait(1.8)];
const scholar = [drag('jun', 'treeRightDownTrigger'), wait(1.4)];
const bean = [drag('ormosia2', 'jun'), wait(1)];
const lady = [drag('nv', 'junRightTrigger'), wait(2.6)];

export const plays = [
  wins('he comes to her', tree, spring, scholar, bean, lady, swipe('jun', 60, 0), wait(5)),
  wins(
    'a tree on the right, he on its left and she beside him find their places',
    drag('nan', { x: 260, y: -200 }),
    wait(1.5),
    swipe('nan', 0, 150),
    wait(1),
    spring,
    drag('jun', { x: -290, y: -200 }),
    wait(2.2),
    bean,
    drag('nv', { x: -30, y: -200 }),
    wait(3),
    swipe('nv', -60, 0),
  ),
  wins('she comes to him', tree, spring, scholar, bean, lady, swipe('nv', -60, 0)),
  wins(
    'many are picked, for him and for her, and the tree may be scratched up and down',
    tree,
    drag('chun', 'treeRightTrigger'),
    wait(0.9),
    trace(['chun', { x: 20, y: 200 }, { x: 20, y: 20 }, { x: 20, y: 200 }], 0.3),
    wait(1.8),
    scholar,
    bean,
    drag('ormosia1', 'jun'),
    wait(0.5),
    seesNo('ormosia1'),
    lady,
    drag('ormosia3', 'nv'),
    wait(0.5),
    seesNo('ormosia3'),
    drag('ormosia4', { x: -260, y: -330 }),
    wait(0.5),
    sees('ormosia4'),
    drag('ormosia4', 'nv'),
    wait(1.5),
    swipe('nv', -60, 0),
    wait(5),
  ),
  goesOn(
    'nobody comes too early',
    drag('nv', 'junRightTrigger'),
    drag('chun', 'treeCreateTrigger'),
    tree,
    drag('jun', 'treeRightDownTrigger'),
    wait(0.5),
    seesNo('jun/XiangSi'),
    spring,
    drag('ormosia1', 'treeRightDownTrigger'),
    wait(0.4),
    sees('ormosia1'),
    scholar,
    tap('jun', 2),
    drag('nv', 'junRightTrigger'),
    wait(0.5),
    seesNo('nv/XiangSi'),
    bean,
    lady,
    swipe('jun', -60, 0),
    tap('nv'),
  ),
];
