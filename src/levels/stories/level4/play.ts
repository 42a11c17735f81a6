import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const bow = [drag('hy_drag', 'kc'), wait(0.5)];
const shoot = (times: number) =>
  Array.from({ length: times }, () => [swipe('hy_drag', 0, -120), wait(1.4)]).flat();
const oneArrowLess = [swipe('hy_drag/yi_3', 0, 90), wait(1)];

export const plays = [
  wins('ten suns, and one arrow less', tap('sun1', 9), bow, oneArrowLess, shoot(3), wait(4)),
  wins('two arrows at first', tap('sun1', 9), bow, shoot(3), oneArrowLess, shoot(3)),
  wins(
    'the arrow is pulled out along its stroke',
    tap('sun1', 9),
    bow,
    swipe('hy_drag/yi_3', -160, -120),
    wait(1),
    shoot(3),
    wait(4),
  ),
  wins(
    'who is told to pull it out may do so downwards',
    tap('sun1', 9),
    bow,
    shoot(5),
    swipe('hy_drag/yi_3', 0, -120),
    wait(1),
    shoot(1),
  ),
  wins(
    'who shoots at a single sun is told to tap it, with one arrow or two',
    bow,
    shoot(3),
    oneArrowLess,
    shoot(1),
    tap('sun1', 9),
    shoot(3),
    wait(4),
  ),
  wins(
    'nine suns shot down to one need one more, and one arrow less',
    tap('sun1', 8),
    bow,
    shoot(4),
    tap('sun1'),
    wait(1),
    oneArrowLess,
    shoot(1),
  ),
  loses(
    'two arrows leave no sun, warned or not',
    tap('sun1', 9),
    bow,
    shoot(5),
    swipe('hy_drag/shu', 0, -120),
  ),
  goesOn(
    'ten suns are all there are, and the arrow stays on until the bow is taken',
    tap('sun1', 12),
    swipe('hy_drag/yi_3', 0, 90),
    wait(0.5),
    bow,
    swipe('hy_drag/yi_3', 0, -120),
    wait(1.4),
    swipe('hy_drag/shu', 120, 10),
    wait(1),
    sees('hy_drag/yi_3'),
    oneArrowLess,
    seesNo('hy_drag/yi_3'),
  ),
];
