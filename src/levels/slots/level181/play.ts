/*
 * Playthroughs of the medal order: right, swapped, with the cat in it, and never quite full.
 */
import { goesOn, loses, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';
import { order } from './race';

const place = (faces: string[]) => faces.map((face) => tap(face, 1, 0.1));
/**
 * Pulled apart so that a play can swap the first two.
 */
const [mouse, ox, ...others] = order;

/**
 * In the last play the second tap on the cat takes it back, so 3 − 1 + 3 leaves five.
 */
export const plays = [
  wins('the mouse jumps off the ox', ready, place(order)),
  loses('the ox was not the first', ready, place([ox, mouse, ...others])),
  loses('the cat never ran', ready, place(['cat-face', ...order.slice(0, 5)])),
  goesOn(
    'five of six are nobody’s business yet',
    tap('emperor'),
    tap('cat'),
    place(['cat-face', mouse, ox]),
    wait(1),
    place(['cat-face', ...others.slice(0, 3)]),
  ),
];
