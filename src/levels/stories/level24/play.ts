/*
 * Tries the level by touches: both ducks, fast and slow, the two ways to lose, and touches that
 * must change nothing.
 */
import { drag, goesOn, loses, seesNo, swipe, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * Five taps on the same duck, 0.8 seconds apart, then a wait until Ga is there.
 */
const call = [tap('Ya1', 5, 0.8), waitFor('Ga')];

/**
 * The stone flies only up and to the right, and far enough: a swipe of (110, 30) is a throw, while
 * (40, 20) is about 45 long and stays under the 50 that dragWoDian asks for.
 */
export const plays = [
  wins('five quacks make way', call, wait(1), tap('Ga'), wait(2.5), wait(2), wait(1.2), wait(2.5)),
  wins(
    'so does the other duck',
    tap('Ya1', 2, 0.8),
    drag('Ya2', 'Gou1'),
    wait(0.8),
    tap('Ya2', 4, 0.8),
    waitFor('Ga'),
    drag('Ga', 'qiao'),
  ),
  wins('the fastest finger is heard five times', tap('Ya1', 5, 0.05), waitFor('Ga'), tap('Ga')),
  loses('who goes alone meets the dog', tap('Wo'), wait(5)),
  loses('a dog remembers who throws stones', swipe('WoDian', 110, 30), wait(6)),
  goesOn(
    'four quacks of each duck are not five, and a stone flies only one way',
    tap('Gou1'),
    wait(0.5),
    tap('Ya1', 4, 0.8),
    tap('Ya2', 4, 0.8),
    swipe('WoDian', -70, 0),
    swipe('WoDian', 70, -20),
    swipe('WoDian', 40, 20),
    swipe('WoDian', -4, 120),
    seesNo('Ga'),
  ),
  goesOn(
    'while a duck quacks 我 does not hear that he should go',
    tap('Ya1', 1, 0),
    tap('Wo', 1, 0),
    swipe('WoDian', 70, 20, 0.05),
  ),
  goesOn(
    '我 and a bird are a goose, whoever comes to whom, and nobody is pulled over the bridge',
    drag('Ya1', 'Wo'),
    wait(2),
    drag('Wo', 'Ya2'),
    wait(2),
    drag('Wo', 'Gou1'),
    tap('Ya1', 4, 0.8),
    seesNo('Ga'),
  ),
];
