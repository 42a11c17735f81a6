/*
 * Works out by recursion which pairings use up the parts, then turns each pairing into a
 * playthrough that wins. Hand-written plays follow for a dead end, a restart after the last pair
 * and pieces that do not fit. A part goes by its number from 1, which is also its node's name
 * under WordLayer.
 */
import { drag, goesOn, loses, sees, seesNo, tap, wins } from '../../../play/script';
import { getMapWord, parts, partsOf } from './characters';

/** Every way to use up all of these parts. */
function waysToClear([first, ...others]: number[]): string[][] {
  // Numbers start at 1, so a falsy first means an empty list: one way, with nothing to add. A part
  // left alone finds no partner below and gives no way.
  if (!first) return [[]];
  return others.flatMap((partner) => {
    const character = getMapWord(first, partner);
    if (!character) return [];
    const ways = waysToClear(others.filter((one) => one !== partner));
    return ways.map((way) => [character, ...way]);
  });
}
export const ways = waysToClear(parts.map((_, i) => i + 1));

/** The part that looks like this. */
const name = (part: string) => `WordLayer/${parts.indexOf(part) + 1}`;
const taps = (character: string) => partsOf(character).map((id) => tap(`WordLayer/${id}`, 1, 0.1));
/**
 * The second part is dragged onto the first; plays with an odd index use this instead of taps.
 */
const carries = (character: string) => {
  const [first, second] = partsOf(character).map((id) => `WordLayer/${id}`);
  return drag(second, first);
};

export const plays = [
  ...ways.map((way, i) =>
    wins(way.join(' '), ...way.flatMap((one) => (i % 2 ? [carries(one)] : taps(one)))),
  ),
  loses('a dead end, begun anew', ...taps('伩'), sees('WordLayer/伩'), tap('shuangxin')),
  wins(
    'begun anew when the last character is already on its way',
    ...ways[0].flatMap(taps),
    tap('shuangxin'),
  ),
  goesOn(
    'what does not fit goes home, what was tapped before still counts',
    drag(name('刂'), name('田')),
    seesNo('WordLayer/苗'),
    tap(name('刂')),
    tap(name('田')),
    tap(name('亻')),
    sees('WordLayer/佃'),
    // Between two, of which only the farther one fits.
    drag(name('大'), [name('土'), -60, 0]),
    seesNo('WordLayer/芖'),
    drag(name('大'), [name('辶'), 60, -20]),
    sees('WordLayer/达'),
    tap('WordLayer/达'),
    sees('WordLayer/达'),
    tap('host'),
  ),
];
