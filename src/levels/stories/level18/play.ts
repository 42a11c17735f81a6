/*
 * Plays the level by script and states the outcome expected: two wins, four losses and one run
 * that goes on. Gestures find their targets by the node names of the scene.
 */
import type { Target } from '../../../play/player';
import { drag, goesOn, loses, seesNo, swipe, tap, wait, wins } from '../../../play/script';

/**
 * Moving 130 sideways already exceeds the 120 in the stroke's swipe rule; the swipe of 60 further
 * down does not.
 */
const pull = [swipe('ShuTiao', -130, -60), wait(0.4)];

/** Beside the stroke that can be pulled out. */
const all: Target = ['La', -80, 0];

export const plays = [
  wins('a strip of chili makes a face laugh', pull, drag('Latiao', 'Jiong')),
  wins('it goes from the word to the mouth in one go', drag('ShuTiao', 'Jiong')),
  ...['Suan', 'Tian', 'Ku'].map((taste) => loses(`${taste} is no joy`, drag(taste, 'Jiong'))),
  loses('all of 辣 is too much', drag(all, 'Jiong')),
  goesOn(
    'a strip that fell aside can be picked up again',
    tap('Jiong'),
    wait(2.5),
    swipe('ShuTiao', 60, 0),
    wait(0.4),
    tap('Suan'),
    pull,
    drag('Latiao', { x: -100, y: -260 }),
    tap('La'),
    tap('Latiao'),
    seesNo('ShuTiao'),
  ),
];
