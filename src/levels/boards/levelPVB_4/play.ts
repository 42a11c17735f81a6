import { drag, goesOn, sees, seesNo, tap, wins } from '../../../play/script';
import { everyday, parts, partsOf, waysToClear } from './characters';

const ways = waysToClear(parts);
const name = (part: string) => `WordLayer/${part}`;
const taps = (character: string) => partsOf(character).map((part) => tap(name(part), 1, 0.1));
const carries = (character: string) => {
  const [first, second] = partsOf(character).map(name);
  return drag(second, first);
};

export const plays = [
  ...ways.map((way, i) =>
    wins(way.join(' '), ...way.flatMap((one) => (i % 2 ? [carries(one)] : taps(one)))),
  ),
  wins(
    'a dead end, taken apart, and begun anew',
    ...taps('伩'),
    sees('WordLayer/伩'),
    tap('WordLayer/伩'),
    sees('WordLayer/亻'),
    ...taps('地'),
    tap('shuangxin'),
    seesNo('WordLayer/地'),
    ...everyday.flatMap(taps),
  ),
  goesOn(
    'what does not fit goes home, what was tapped before still counts',
    drag(name('刂'), name('田')),
    seesNo('WordLayer/苗'),
    tap(name('刂')),
    tap(name('田')),
    tap(name('亻')),
    sees('WordLayer/佃'),
    drag(name('大'), [name('辶'), 60, -20]),
    sees('WordLayer/达'),
    tap('worker'),
  ),
];
