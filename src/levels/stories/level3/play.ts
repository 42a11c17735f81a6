/*
 * Checks the sums of the sun level. It starts with one sun, a tap adds one and a shot takes two,
 * so the number raised altogether decides: eleven leave one after five shots, ten leave none, and
 * a twelfth burns him even if others have fallen before.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const bow = [drag('hy_drag', 'kc'), wait(0.5)];
/**
 * A shot is two steps, a swipe and a wait, so the pairs are flattened into one list: shoot(2)
 * gives four steps.
 */
const shoot = (times: number) =>
  Array.from({ length: times }, () => [swipe('hy_drag', 0, -120), wait(1.4)]).flat();

export const notFor = { tapsTwice: 'each tap is one more sun, and one too many burns him' };

export const plays = [
  wins('eleven suns, and five shots leave one', tap('sun1', 10), bow, shoot(5)),
  wins(
    'five suns, and six more when only one of them is left',
    tap('sun1', 4),
    bow,
    shoot(2),
    tap('sun1', 6),
    shoot(3),
  ),
  loses('ten suns are gone with the fifth shot', tap('sun1', 9), bow, shoot(5)),
  loses('the only sun is shot at once', bow, shoot(1)),
  loses('twelve suns are too hot', tap('sun1', 11)),
  loses('also when some have fallen', tap('sun1', 10), bow, shoot(3), tap('sun1')),
  goesOn(
    'what has fallen comes up again, and the bow can be put down on the way',
    drag('hy_drag', { x: 0, y: -100 }),
    tap('hy'),
    tap('friend'),
    tap('sun1', 4),
    drag('hy_drag', 'kc'),
    wait(0.5),
    tap('hy_drag'),
    swipe('hy_drag', 0, -40),
    swipe(['kc', 0, -68], 0, -120),
    seesNo('sun5', 1.4),
    shoot(1),
    sees('sun1'),
    tap('sun1', 2),
    shoot(1),
    sees('sun1'),
  ),
];
