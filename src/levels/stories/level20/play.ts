import {
  drag,
  goesOn,
  hold,
  loses,
  sees,
  seesNo,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

const grow = [tap('Hua', 4, 0.4), wait(0.5)];
const tie = [drag('h1', 'Hua'), wait(0.8), drag('h4', 'Hua'), waitFor('HuaShu'), wait(0.3)];
const give = [...grow, ...tie, drag('HuaShu', 'between'), wait(2)];
const curtain = [hold('Zhu', 0.7), waitFor('Zhu1')];

const meat = [hold('Hua', 1.2), waitFor('meat'), wait(0.4), drag('meat', 'GouGirl'), wait(2)];

export const plays = [
  wins('flowers first, then a curtain', give, curtain, drag('Zhu1', 'between')),
  wins('bamboo held between the two becomes their curtain', give, drag('Zhu', 'between')),
  wins('or held before the one who looks on', give, drag('Zhu', 'Gou')),
  wins('or given to one of them', give, drag('Zhu', 'GouGirl')),
  wins('a curtain hides them from him', give, curtain, drag('Zhu1', 'Gou')),
  wins('also when it comes slowly', give, drag('Zhu', 'between', 1.5)),
  loses(
    'a curtain without flowers',
    curtain,
    drag('Zhu1', 'between'),
    wait(1.5),
    drag('Zhu1', 'between'),
  ),
  loses('meat is not what they want', grow, meat, meat),
  wins(
    'meat becomes flowers again, and the curtain waits for them',
    curtain,
    drag('Zhu1', 'between'),
    wait(1),
    grow,
    meat,
    drag('h1', 'GouGirl'),
    wait(1.5),
    drag('h1', 'Guo'),
    wait(0.5),
    sees('h1'),
    tie,
    drag('HuaShu', ['GouGirl', 140, 0]),
    wait(2),
    drag('Zhu1', 'between'),
  ),
  goesOn(
    'a small flower that was touched too early still makes a bunch',
    tap('Hua', 2, 0.4),
    drag('h1', { x: -300, y: -200 }),
    wait(0.4),
    drag('h1', 'Hua'),
    wait(0.6),
    tap('Hua', 2, 0.4),
    wait(0.4),
    drag('h1', 'Hua'),
    wait(0.8),
    drag('h2', 'Hua'),
    sees('HuaShu'),
  ),
  goesOn(
    'nobody wants a pot',
    tap('Guo'),
    wait(1),
    drag('Guo', 'GouGirl'),
    wait(1.2),
    drag('Zhu', 'GouMan', 0.3),
    wait(1.2),
    drag('Hua', 'Gou'),
    wait(1.2),
    drag('Hua', 'GouGirl'),
    wait(1.5),
    tap('Zhu'),
    tap('GouMan'),
    tap('GouGirl'),
    seesNo('Zhu1'),
  ),
];
