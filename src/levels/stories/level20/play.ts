/*
 * Plays the level by script, with shared runs of steps for the bunch, the curtain and the meat.
 * Flowers and curtain may be made in either order, but the curtain must be delivered last.
 */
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
/**
 * Any two small flowers will do. Taking one in lasts 0.2 + 0.2 + 0.3 = 0.7 seconds, which the wait
 * of 0.8 covers.
 */
const tie = [drag('h1', 'Hua'), wait(0.8), drag('h4', 'Hua'), waitFor('HuaShu'), wait(0.3)];
const bunch = [...grow, ...tie];
/**
 * Bamboo turns into a curtain after half a second of holding.
 */
const curtain = [hold('Zhu', 0.7), waitFor('Zhu1')];
const meat = [...grow, hold('Hua', 1.2), waitFor('meat'), wait(0.4)];

/**
 * Where `Zhu` is dragged with 0.3 it stays bamboo; with 1 it becomes a curtain on the way.
 */
export const plays = [
  wins(
    'flowers first, then a curtain',
    bunch,
    drag('HuaShu', 'between'),
    wait(0.7),
    curtain,
    drag('Zhu1', 'between'),
  ),
  wins(
    'a curtain can be made on the way, and wait for the flowers',
    drag('Zhu', 'GouMan', 1),
    waitFor('Zhu1'),
    bunch,
    drag('HuaShu', { x: -250, y: -180 }),
    wait(0.5),
    drag('HuaShu', 'GouGirl'),
    wait(0.7),
    drag('Zhu1', 'GouMan'),
  ),
  loses('a curtain without flowers', curtain, drag('Zhu1', 'between')),
  loses('meat for him', meat, drag('meat', 'GouMan')),
  loses('meat for her', meat, drag('meat', 'GouGirl')),
  goesOn(
    'meat stays meat',
    meat,
    tap('meat'),
    drag('meat', 'Gou'),
    drag('meat', 'Guo'),
    wait(0.3),
    sees('meat'),
  ),
  goesOn(
    'a small flower that was touched too early still makes a bunch',
    tap('Hua', 2, 0.4),
    tap('h2'),
    seesNo('h3'),
    drag('h1', 'Hua'),
    wait(0.6),
    tap('Hua', 2, 0.4),
    wait(0.4),
    tie,
  ),
  goesOn(
    'nobody wants a pot, bamboo or a flower, and nothing becomes of them',
    tap('Hua', 6),
    tap('Guo'),
    sees('g1'),
    drag('Guo', 'GouGirl'),
    wait(1.2),
    drag('Zhu', 'GouMan', 0.3),
    wait(1.2),
    drag('Zhu', 'between', 0.3),
    drag('Hua', 'Gou'),
    drag('Hua', 'GouGirl'),
    wait(1.2),
    tap('Zhu'),
    tap('GouMan'),
    tap('GouGirl'),
    seesNo('Zhu1'),
  ),
];
