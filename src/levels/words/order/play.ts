import { drag, goesOn, loses, type Play, tap, wait, wins } from '../../../play/script';
import { namesOf } from '../../slots/board';
import { ready } from '../../slots/solve';
import type { OrderData } from '../types';
import { cut, readsUpTo, sentencesOf, wordsOf } from './read';

export function orderPlays(data: OrderData): Play[] {
  const words = wordsOf(data);
  const names = namesOf(words);
  /** The names of the tiles that write a sentence. */
  const tilesOf = (sentence: string): string[] => {
    const left = [...names];
    return (cut(sentence, words) ?? []).map((word) => {
      const i = left.findIndex((name) => name.split(' ')[0] === word);
      return left.splice(i, 1)[0];
    });
  };
  const lay = (tiles: string[]) => tiles.map((tile) => tap(tile, 1, 0.1));
  const sentences = sentencesOf(data);
  const answer = tilesOf(sentences[0]);
  const last = answer.length - 1;
  const backwards = [...answer].reverse();
  const stays = readsUpTo(data, cut(sentences[0], words)?.reverse() ?? []);
  return [
    ...sentences.map((sentence) => wins(sentence, ready, lay(tilesOf(sentence)))),
    wins(
      'carried there, after some had been taken back',
      tap('cancelBtn'),
      lay([answer[2], answer[1]]),
      tap('cancelBtn'),
      lay([answer[1]]),
      tap('shuangxin'),
      ...answer.map((tile, i) => drag(tile, `slot${i + 1}`)),
    ),
    wins(
      'one was forgotten and is let go between two others',
      ready,
      lay(answer.filter((_, i) => i !== 1)),
      drag(answer[1], [answer[0], 44, 20]),
    ),
    loses('wrong twice', ready, lay(backwards), wait(1), ready, lay(backwards.slice(stays))),
    wins('wrong once', ready, lay(backwards), wait(1), tap('shuangxin'), lay(answer)),
    ...Object.keys(data.silly ?? {}).map((text) => {
      const tiles = tilesOf(text);
      const kept = readsUpTo(data, cut(text, words) ?? []);
      const again = [wait(1), ready, lay(tiles.slice(kept))].flat();
      return loses(`twice ${text}`, ready, lay(tiles), again);
    }),
    goesOn('one is missing', lay(answer.slice(0, last)), tap('host'), tap(answer[0])),
  ];
}
