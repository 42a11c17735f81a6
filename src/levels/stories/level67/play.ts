/*
 * Plays level 67 with scripted fingers, three times to a win and once through a string of mistakes
 * that must not stop it. The shared beats follow the poem, tree, spring, scholar, bean and lady,
 * and the waits between them leave time for things to appear.
 */
import { drag, goesOn, sees, seesNo, swipe, tap, trace, wait, wins } from '../../../play/script';

const tree = [drag('nan', 'treeCreateTrigger'), wait(1), swipe('nan', 0, 150), wait(1)];
const [here, there] = [
  { x: 60, y: 60 },
  { x: -80, y: 80 },
];
const place = drag('chun', 'treeRightTrigger');
/**
 * From here to there is about 141, so the three legs make some 424, well over the 200 that five
 * strokes need.
 */
const spring = [place, wait(1), trace(['chun', there, here, there], 0.3), wait(1)];
/**
 * Long enough for him to appear, which takes about 1.5 seconds, and short of the 4.5 after which
 * he asks for a bean.
 */
const scholar = [drag('jun', 'treeRightDownTrigger'), wait(2.8)];
const bean = [drag('ormosia2', 'jun')];
const lady = [drag('nv', 'junRightTrigger'), wait(1)];

/**
 * In the last play a swipe of 190 holds four strokes at most, as a fifth needs more than 200.
 */
export const plays = [
  wins('he comes to her', tree, spring, scholar, bean, lady, swipe('jun', 60, 0), wait(3), wait(4)),
  wins(
    'a tree on the right, he on its left and she beside him find their places',
    drag('nan', { x: 260, y: -200 }),
    wait(2),
    swipe('nan', 0, 150),
    wait(1),
    spring,
    drag('jun', { x: -290, y: -200 }),
    wait(3),
    bean,
    drag('nv', { x: -30, y: -200 }),
    wait(2),
    swipe('nv', -60, 0),
  ),
  wins(
    'who is faster than the poem is understood',
    tree,
    spring,
    drag('jun', 'treeRightDownTrigger'),
    bean,
    drag('nv', 'junRightTrigger'),
    wait(0.6),
    swipe('nv', -60, 0),
  ),
  goesOn(
    'nobody comes too early, and one bean is enough',
    drag('nv', 'junRightTrigger'),
    drag('chun', 'treeCreateTrigger'),
    tree,
    drag('jun', 'treeRightDownTrigger'),
    wait(0.5),
    seesNo('jun/XiangSi'),
    place,
    wait(1),
    // Four strokes, and four more with another touch.
    swipe('chun', -190, 0),
    wait(0.5),
    swipe('chun', -190, 0),
    seesNo('ormosia2'),
    trace(['chun', there, here, there], 0.3),
    drag('ormosia1', 'treeRightDownTrigger'),
    wait(0.4),
    sees('ormosia1'),
    scholar,
    tap('jun', 2),
    drag('nv', 'junRightTrigger'),
    bean,
    drag('ormosia1', 'jun'),
    sees('ormosia1'),
    lady,
    swipe('jun', -60, 0),
    tap('nv'),
  ),
];
