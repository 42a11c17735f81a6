import { drag, goesOn, sees, seesNo, tap, wait, wins } from '../../../play/script';

const comes = [drag('shen', 'luoTrigger'), wait(2.4)];
const feast = [drag('yan', 'zhuoTrigger'), wait(2.4)];
const dress = [drag('zhuang', 'zhuangTrigger'), wait(2.4)];
const friend = (name: string) => [drag('tong', `${name}Trigger`), wait(1.6)];
const all = [friend('yuan'), friend('chun'), friend('yang')].flat();

export const plays = [
  wins(
    'he comes, eats, dresses up, and is laughed at',
    comes,
    feast,
    dress,
    all,
    wait(2),
    drag('jimao', 'zhuangTrigger'),
    wait(1.5),
    wait(3),
    wait(2),
  ),
  wins(
    'who is faster than the poem is understood',
    drag('shen', 'luoTrigger'),
    wait(0.2),
    drag('yan', 'zhuoTrigger'),
    wait(0.2),
    drag('zhuang', 'zhuangTrigger'),
    wait(4),
    all,
    drag('jimao', 'zhuangTrigger'),
    wait(6),
  ),
  wins(
    'whoever pulls at the rooster has its feather',
    comes,
    feast,
    drag(['ji', 45, 0], 'luo'),
    seesNo('luo/luoJimao'),
    dress,
    all,
    wait(5),
    drag(['ji', 20, 0], 'luo'),
    wait(6),
  ),
  goesOn(
    'who is called between two chairs takes the nearer one',
    comes,
    feast,
    dress,
    drag('tong', ['yuanTrigger', 40, 0]),
    sees('yuan'),
  ),
  goesOn(
    'nothing comes before its turn',
    drag('yan', 'zhuoTrigger'),
    drag('tong', 'chunTrigger'),
    seesNo('chun'),
    comes,
    drag('zhuang', 'zhuangTrigger'),
    feast,
    drag('jimao', 'zhuangTrigger'),
    seesNo('luo/luoJimao'),
    tap(['ji', 45, 0]),
    dress,
    friend('chun'),
    drag('tong', 'chunTrigger'),
    wait(0.5),
    friend('yang'),
    friend('yuan'),
    wait(2),
    drag('jimao', { x: 200, y: 200 }),
    seesNo('luo/luoJimao'),
  ),
];
