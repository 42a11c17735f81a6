import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const bow = [drag('hy_drag', 'kc'), wait(0.5)];
const shoot = (times: number) =>
  Array.from({ length: times }, () => [swipe('hy_drag', 0, -120), wait(1.4)]).flat();

export const plays = [
  wins('eleven suns, and five shots leave one', tap('sun1', 10), bow, shoot(5)),
  loses('ten suns are gone with the sixth pull', tap('sun1', 9), bow, shoot(6)),
  wins(
    'the rooster cries out before the last two fall, and one more sun saves the day',
    tap('sun1', 9),
    bow,
    shoot(5),
    tap('sun1'),
    shoot(1),
  ),
  loses('twelve suns are too hot', tap('sun1', 10), wait(1.5), tap('sun1', 3, 1.5)),
  wins(
    'who taps once too often is warned',
    tap('sun1', 10),
    wait(1.5),
    tap('sun1', 3),
    bow,
    shoot(5),
  ),
  goesOn(
    'what has fallen comes up again, and the bow can be put down on the way',
    drag('hy_drag', { x: 0, y: -100 }),
    tap('hy'),
    tap('friend'),
    tap('sun1', 4),
    bow,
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
