/*
 * Describes complete games as lists of steps, each with the end it must reach: won, lost or still
 * open. The winning ones share the lighting of the four hidden characters and differ in the order
 * of strikes and exchange.
 */
import {
  drag,
  goesOn,
  loses,
  type Step,
  seesNo,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

/** The flame burns above the candle, so the finger stays below the character. */
const below = -95;
/**
 * The default of 1.9 seconds outlasts the 1.7 that a character needs. Half a second brings it to
 * 75 of 255 and it fades again.
 */
const light = (word: string, seconds = 1.9): Step => drag('Zhu', [word, 0, below], 0.4, seconds);
const lightAll = [
  wait(2),
  ...['Lin', 'Lie', 'Zhe', 'Jie'].flatMap((word) => [light(word), wait(0.4)]),
  waitFor('mie'),
];

export const plays = [
  wins(
    'light, strike, exchange, strike',
    lightAll,
    drag('mie', 'yaoArea'),
    wait(1),
    tap('Dou1'),
    tap('Zhe1'),
    wait(1),
    drag('mo', 'yaoArea'),
  ),
  wins(
    'one dragged to the other is an exchange too',
    lightAll,
    drag('Dou1', 'Zhe1'),
    wait(1),
    drag('mo', 'yaoArea'),
    wait(1),
    drag('mie', 'yaoArea'),
  ),
  loses(
    'nine characters in the wrong order',
    lightAll,
    drag('mie', 'yaoArea'),
    wait(1),
    drag('mo', 'yaoArea'),
  ),
  loses(
    'a small demon blows out the candle',
    tap('Yao'),
    wait(3),
    drag('Zhu', ['XiaoYao', 0, -95], 0.4),
  ),
  loses('also one that nobody holds', tap('Yao', 6, 1.2), wait(60)),
  goesOn('a glimpse is not enough', wait(2), light('Lin', 0.5), seesNo('Lin', 2)),
];
