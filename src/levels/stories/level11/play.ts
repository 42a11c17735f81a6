import { drag, goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';

/** The first time he only says why not. */
const insist = (piece: string) => [1, 2].flatMap(() => [drag(piece, 'wrongWay'), wait(1.2)]);

export const plays = [
  wins(
    'what is left of 绳 drives the lift',
    drag('Ti2', 'liftPlace'),
    wait(0.5),
    tap('DianTi'),
    swipe('sheng_3', -140, 0),
    wait(0.6),
    tap('DianTi'),
    swipe('sheng_4', 90, 110),
    wait(0.6),
    tap('DianTi'),
  ),
  ...['call', 'He', 'Sheng3'].map((starter) =>
    wins(
      `a complete lift comes for a tap on ${starter}`,
      swipe('sheng_3', -140, 0),
      wait(0.6),
      swipe('sheng_4', 0, 140),
      wait(0.6),
      tap(starter),
      drag('Ti2', 'liftPlace'),
      wait(0.6),
      tap(starter),
    ),
  ),
  ...[drag('Sheng3', 'Ti2'), drag('Sheng3', ['Ti2', -175, 0]), drag('Ti2', ['Sheng3', -30, 0])].map(
    (joins) =>
      wins(
        `the lift comes when you ${joins.words}`,
        swipe('sheng_3', -140, 0),
        wait(0.6),
        swipe('sheng_4', 0, 140),
        wait(0.6),
        joins,
        wait(0.6),
        tap('DianTi'),
      ),
  ),
  loses('the ladder shakes', insist('Ti2')),
  loses(
    'also right under his feet',
    ...[1, 2].map(() => [drag('Ti2', { x: 132, y: -50 }), wait(1.2)]),
  ),
  loses('the rope tears', insist('Sheng3')),
  wins(
    'one ladder and one rope are forgiven',
    drag('Ti2', 'He'),
    drag('Ti2', { x: 132, y: -50 }),
    wait(1.2),
    drag('Sheng3', 'wrongWay'),
    wait(1.2),
    swipe('Sheng3', 50, -120),
    wait(0.5),
    swipe('sheng_4', 0, 140),
    wait(0.6),
    tap('Sheng3'),
    swipe('sheng_3', -140, 0),
    wait(0.6),
    drag('Ti2', 'liftPlace'),
    wait(0.6),
    tap('DianTi'),
  ),
  goesOn(
    'a rope is no lift',
    drag('Sheng3', 'liftPlace'),
    drag('Sheng3', 'Ti2'),
    tap('call'),
    drag('He', 'liftPlace'),
  ),
  goesOn(
    'a short pull takes nothing off',
    swipe('sheng_3', -80, 0),
    sees('sheng_3'),
    swipe('sheng_4', 0, 90),
    sees('sheng_4'),
  ),
];
