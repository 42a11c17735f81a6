/*
 * Plays the level through from the answers in riddles: solved, solved after a mistake, and left
 * waiting, which loses on tt after 62 seconds but not elsewhere after 64.
 */
import { goesOn, loses, on, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';
import { riddles } from './riddles';

const write = (words: string[]) => [ready, ...words.map((word) => tap(word, 1, 0.1))];
const solve = riddles.map(({ answer }) => write(answer));

export const plays = [
  wins('five riddles', ...solve),
  wins('a wrong word first', ...write([...'汽车']), wait(1), ...solve),
  on('tt', loses('the lanterns go out', ...write([...'火车']), wait(62))),
  goesOn('no hurry elsewhere', tap('master'), tap('girl'), wait(64)),
];
