/*
 * Plays the level by script, as two runs that win and one that goes on. The step lists hold a drag
 * of one word onto its goal with the pause after it, and the runs join these lists with single
 * steps. The order they keep is 身, 宴, 装, three times 同, and the feather last.
 */
import { drag, goesOn, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const comes = [drag('shen', 'luoTrigger'), wait(2)];
const feast = [drag('yan', 'zhuoTrigger'), wait(2)];
const dress = [drag('zhuang', 'zhuangTrigger'), wait(2)];
const friend = (name: string) => [drag('tong', `${name}Trigger`), wait(0.5)];
/**
 * Each friend gives a pair of drag and pause, so flat turns three pairs into six steps.
 */
const all = [friend('yuan'), friend('chun'), friend('yang')].flat();
const feather = [drag('ji', 'luo'), wait(1.5), wait(2)];

/**
 * In the second run x 171 is the middle between yuan at 86 and yang at 256. Their goals are 120
 * wide and end at 146 and begin at 196, so the drop lies 25 outside both, and still both have to
 * appear.
 */
export const plays = [
  wins('he comes, eats, dresses up, and is laughed at', comes, feast, dress, all, wait(1), feather),
  wins(
    'who is faster than the poem is understood, and a call between two chairs is heard by both',
    drag('shen', 'luoTrigger'),
    drag('yan', 'zhuoTrigger'),
    drag('zhuang', 'zhuangTrigger'),
    friend('chun'),
    drag('tong', { x: 171, y: 0 }),
    sees('yang'),
    sees('yuan'),
    feather,
  ),
  goesOn(
    'nothing comes before its turn',
    drag('yan', 'zhuoTrigger'),
    drag('tong', 'chunTrigger'),
    seesNo('chun'),
    comes,
    drag('zhuang', 'zhuangTrigger'),
    feast,
    drag('ji', 'luo'),
    seesNo('mao'),
    dress,
    sees('mao'),
    friend('chun'),
    drag('tong', 'chunTrigger'),
    wait(0.5),
    friend('yang'),
    tap('ji'),
    swipe('ji', 0, 200),
    seesNo('jimao'),
    friend('yuan'),
    drag('ji', { x: 200, y: 200 }),
    seesNo('jimao'),
    sees('mao'),
  ),
];
