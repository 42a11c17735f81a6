/*
 * Makes the test plays of a search room from its table of things. One play finds everything and
 * must win, opening first what has to be opened; one taps, pans and zooms without ending the
 * level; a table with a time limit adds one that waits two seconds beyond it and loses.
 */
import {
  goesOn,
  hold,
  loses,
  on,
  type Play,
  pinch,
  swipe,
  tap,
  wait,
  wins,
} from '../../play/script';
import { isFind, nameOf, type SpotTable, type Thing } from './spots';

/** Some things have to be opened first, and that takes its time. */
const findIt = (thing: Thing) => [
  ...(thing[4]?.opens ?? []).flatMap(() => [hold(nameOf(thing), 0.6), wait(3)]),
  hold(nameOf(thing), 0.6),
];

/**
 * The second play reads finds[1] and others[0], so a table needs two things to find and one other.
 */
export function plays({ things, seconds }: SpotTable): Play[] {
  const finds = things.filter(isFind).map(nameOf);
  // Names may repeat among the other things; the set keeps one of each.
  const others = [...new Set(things.filter((thing) => !isFind(thing)).map(nameOf))];
  return [
    wins('everything is held', ...things.filter(isFind).map(findIt)),
    goesOn(
      'who taps and holds whatever there is, pans and zooms',
      tap(finds[0]),
      // Wherever something stands, also behind another thing.
      others.map((name) => tap([name, 0, 0], 1, 0.2)),
      hold([others[0], 0, 0], 0.7),
      pinch(finds[1], 2),
      swipe({ x: 0, y: 0 }, 60, -40),
      pinch({ x: 0, y: 0 }, 0.3),
    ),
    ...(seconds ? [on('tt', loses('the time is up', wait(seconds + 2)))] : []),
  ];
}
