/*
 * Plays the sun level by counting: tapping sun1 nine times makes ten suns, and a win must leave
 * exactly one. The arrow yi_3 decides whether a shot takes two suns or one.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const bow = [drag('hy_drag', 'kc'), wait(0.5)];
/**
 * Each round is a list of two steps; flat joins the rounds into one list.
 */
const shoot = (times: number) =>
  Array.from({ length: times }, () => [swipe('hy_drag', 0, -120), wait(1.4)]).flat();
const arrow = 'hy_drag/arrows/yi_3';
const oneArrowLess = [swipe(arrow, 0, 90), wait(1)];

/**
 * Three double shots and three single ones make 9, and so do four double and one single. Five
 * double shots make 10 and leave no sun.
 */
export const plays = [
  wins('ten suns, and one arrow less', tap('sun1', 9), bow, oneArrowLess, shoot(9)),
  wins('two arrows at first', tap('sun1', 9), bow, shoot(3), oneArrowLess, shoot(3)),
  wins(
    'the arrow is pulled out along its stroke, and comes off when the shot is over',
    tap('sun1', 9),
    bow,
    shoot(3),
    swipe('hy_drag', 0, -120),
    wait(0.4),
    swipe(arrow, -160, -120),
    wait(1.5),
    shoot(1),
  ),
  loses('two arrows leave no sun', tap('sun1', 9), bow, shoot(5)),
  loses('one is enough for the last', tap('sun1', 2), bow, oneArrowLess, shoot(3)),
  goesOn(
    'ten suns are all there are, and the arrow stays on until the bow is taken, also when it is pulled down',
    tap('sun1', 12),
    swipe(arrow, 0, 90),
    wait(0.5),
    bow,
    swipe(arrow, 0, -120),
    wait(1.4),
    sees(arrow),
    sees('sun10'),
    oneArrowLess,
    seesNo(arrow),
  ),
];
