import { drag, goesOn, loses, on, tap, wait, wins } from '../../../play/script';
import { namesOf } from '../board';
import { colours, words } from './colours';

const names = namesOf(words.map(({ word }) => word));
const wash = (i: number) => drag(names[i], `tubs/${words[i].word}`);
const all = words.map((_, i) => i);

export const plays = [
  wins('all by carrying', ...all.map(wash)),
  wins(
    'by tapping word and tub',
    ...all.flatMap((i) => [tap(names[i]), tap(`tubs/${words[i].word}`)]),
  ),
  on('tt', wins('in time', ...all.map(wash))),
  on('tt', loses('the time is up', wash(0), wait(36))),
  goesOn(
    'by their colour',
    ...Object.keys(colours).flatMap((name) =>
      words.slice(0, 3).some(({ word }) => word === name)
        ? []
        : [drag(names[0], `tubs/${name}`), wait(0.6)],
    ),
    drag(names[1], 'tubs/红'),
    wait(0.6),
    drag(names[2], 'tubs/绿'),
    tap('cat'),
  ),
];
