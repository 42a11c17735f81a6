import { drag, goesOn, loses, on, tap, wait, wins } from '../../../play/script';
import { namesOf } from '../board';
import { ready } from '../solve';
import { colours, words } from './colours';

const names = namesOf(words.map(({ word }) => word));
const tubOf = (i: number) => `datiKuang/${words[i].word}`;
const wash = (i: number) => [ready, drag(names[i], tubOf(i))];
const all = words.map((_, i) => i);

export const plays = [
  wins('all by carrying', ...all.flatMap(wash)),
  wins('by tapping word and tub', ...all.flatMap((i) => [ready, tap(names[i], 2), tap(tubOf(i))])),
  on('tt', wins('in time', ...all.flatMap(wash))),
  on('tt', loses('the time is up', ...wash(0), wait(36))),
  goesOn(
    'by their colour',
    ...Object.keys(colours).flatMap((name) =>
      words.slice(0, 3).some(({ word }) => word === name)
        ? []
        : [drag(names[0], `datiKuang/${name}`), wait(0.6)],
    ),
    drag(names[1], 'datiKuang/红'),
    wait(0.6),
    drag(names[2], 'datiKuang/绿'),
    tap('cat'),
  ),
];
