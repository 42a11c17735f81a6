import { goesOn, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';
import { relatives } from './relatives';

const write = (words: string[]) => [ready, ...words.map((word) => tap(word, 1, 0.25))];

export const notFor = {
  tapsTwice: 'two quick taps write 爷爷',
  stepsTwice: 'the last relative is one character, twice',
};

export const plays = [
  wins('seven relatives', ...relatives.map(({ answer }) => write(answer))),
  wins('others may be older', ...relatives.map(({ answer, or }) => write([...(or[0] ?? answer)]))),
  goesOn('not an uncle', ...write([...'叔叔']), wait(2), ...write([...'舅']), tap('girl')),
];
