/*
 * Plays the level by script: the biscuit wins, each other food loses, and barks that have not met
 * leave the level open.
 */
import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  slipOn,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

/**
 * Four seconds between taps outlast the pause after the first bark, so all four count and both
 * barks appear.
 */
const barks = [tap('Dog', 4, 4), waitFor('Wang2'), wait(1)];
const joined = [barks, drag('Wang1', 'Wang2'), waitFor('GouLiang'), wait(1)].flat();

/**
 * In the second win Wang1 is laid on the second landing, so the fourth bark joins it as it lands.
 */
export const plays = [
  wins('two barks are a biscuit', joined, drag('GouLiang', 'Dog')),
  ...['Rou', 'Yu', 'Shi'].map((food) => loses(`${food} is no dog food`, drag(food, 'Dog'))),
  wins(
    'a bark that lands on the other one joins it',
    tap('Dog', 3, 4),
    drag('Wang1', { x: -215, y: 50 }),
    tap('Dog'),
    waitFor('GouLiang'),
    wait(1),
    drag('GouLiang', 'Dog'),
  ),
  goesOn(
    'barks lie about until they meet',
    tap('Rou'),
    tap('Yu'),
    slipOn('Yu'),
    tap('Shi'),
    barks,
    drag('Wang2', { x: -100, y: -100 }),
    tap('Dog', 2, 2),
    sees('Wang1'),
    seesNo('GouLiang'),
  ),
];
