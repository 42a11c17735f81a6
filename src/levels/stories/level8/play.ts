/*
 * Plays the level with stabs and slides, in orders that should win, lose or settle nothing.
 */
import { drag, goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

const stab = (who: string) => [drag('Zhen', who), wait(3)];
/**
 * From 100 this ends at -160, which is 40 from lower and 260 from upper, so snap picks lower.
 */
const down = (who: string) => [swipe(who, 0, -260), wait(0.6)];
const up = (who: string) => [swipe(who, 0, 260), wait(0.6)];

/**
 * Da starts with one stitch and Fu with two. Two stabs make three for Da, and a third finds no
 * room.
 */
export const plays = [
  wins(
    'three strokes from one and two from the other',
    stab('Da'),
    stab('Da'),
    down('Da'),
    down('Fu'),
  ),
  wins(
    'who has gone down too early goes up again, or leaves three strokes there',
    down('Da'),
    down('Fu'),
    stab('Da'),
    stab('Da'),
    stab('Da'),
    up('Da'),
  ),
  loses('the fourth stroke is one too many', stab('Da'), stab('Da'), stab('Da')),
  loses('also below', down('Fu'), stab('Fu'), stab('Fu'), stab('Fu'), stab('Fu')),
  goesOn(
    'strokes from the wrong one are no use, nor is one too many',
    drag('Zhen', 'Patient'),
    wait(1),
    drag('Zhen', 'flag'),
    wait(1),
    tap('Da'),
    tap('Patient'),
    stab('Fu'),
    stab('Da'),
    down('Fu'),
    down('Da'),
    up('Da'),
    stab('Da'),
    down('Da'),
  ),
];
