/*
 * Plays the level through with scripted fingers and states how each attempt must end: won, lost or
 * still going on. The wins pull the character apart, take one stroke out and bring wood and mouth
 * together; waits between the moves let each next stage appear before a finger reaches for it.
 */
import { drag, goesOn, loses, pinch, swipe, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * Ends with a wait, because the next step touches pieces of Xiang2.
 */
const apart = [swipe('Xiang/left', -90, 0), swipe('Xiang/right', 90, 0), waitFor('Xiang2')];
/**
 * The target is measured from the stroke itself, 120 and 40 away.
 */
const yawn = [drag('heng', ['heng', 120, 40]), waitFor('Xiang3')];

export const plays = [
  wins(
    'apart, one stroke out, and wood for the mouth',
    apart,
    yawn,
    drag('Xiang3/left', 'Xiang3/right'),
  ),
  wins(
    'two fingers pull at once',
    pinch('Xiang', 2.2),
    waitFor('Xiang2'),
    drag('heng2', ['heng2', 120, 40]),
    waitFor('Xiang3'),
    drag('Xiang3/left', 'Xiang3/right'),
  ),
  wins(
    'the mouth may come to the wood as well',
    apart,
    yawn,
    drag(['Xiang3/right', 0, -20], 'Xiang3/left'),
  ),
  loses('who speaks up is shown out', tap('Xiang/left')),
  loses('also while the emperor starts at a guard', tap('Wei1'), wait(1.2), tap('Xiang/right')),
  loses('a finger that pulls nothing off has tapped', swipe('Xiang/left', 0, 60)),
  loses('the court is over', tap('Zhen')),
  loses('also later', apart, yawn, tap('Zhen')),
  goesOn(
    'nobody falls asleep with an open eye',
    tap({ x: -225, y: 170 }),
    swipe('Xiang/left', 0, 420),
    tap('Wei1', 2),
    wait(4),
    apart,
    drag('Xiang2/left', { x: -200, y: -150 }),
    yawn,
    tap('Xiang3/left'),
    drag('Xiang3/left', { x: -200, y: -150 }),
    tap('Xiang3/right'),
  ),
];
