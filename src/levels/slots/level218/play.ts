import { goesOn, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';
import { acts } from './acts';

const write = (words: string[]) => [ready, ...words.map((word) => tap(word, 1, 0.25))];

export const plays = [
  wins('five acts', ...acts.map(({ answer }) => write(answer))),
  goesOn('the dog flies', ...write([...'狗飞鸡跳']), wait(3), tap('host'), ...write([...'鸡飞狗'])),
];
