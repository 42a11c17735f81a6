import { drag, goesOn, loses, type Play, tap, wait, wins } from '../../../play/script';
import { namesOf } from '../../slots/board';
import { ready } from '../../slots/solve';
import type { OrderData } from '../types';
import {
  cut,
  isNonsense,
  plain,
  readingsOf,
  readsUpTo,
  sentencesOf,
  sillyIn,
  wordsOf,
} from './read';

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
  const heard = (text: string) => !sillyIn(data, text) && !readingsOf(data).has(text);
  /** Any row of these words that is surely no sentence. */
  const nonsense = sentences
    .flatMap((sentence) => {
      const row = cut(sentence, words) ?? [];
      return row.map((_, i) => [...row.slice(i), ...row.slice(0, i)].reverse());
    })
    .find((row) => heard(row.join('')) && isNonsense(data, row)) as string[];
  const mess = tilesOf(nonsense.join(''));
  const stays = readsUpTo(data, nonsense);
  const written = [...readingsOf(data)];
  const mixed = written.find((text) => !sentences.map(plain).includes(text));
  const notMeant = [...Object.keys(data.silly ?? {}), ...(data.others ?? []).slice(0, 1)];
  /** The whole row with this in it. */
  const around = (text: string): string[] => {
    const tiles = tilesOf(text);
    const others = names.filter((name) => !tiles.includes(name));
    return [...tiles, ...others].slice(0, answer.length);
  };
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
    ...(mixed ? [wins(`also ${mixed}`, ready, lay(tilesOf(mixed)))] : []),
    loses('wrong twice', ready, lay(mess), wait(1), ready, lay(mess.slice(stays))),
    wins('wrong once', ready, lay(mess), wait(1), tap('shuangxin'), lay(answer)),
    ...notMeant.map((text) => {
      const again = [ready, lay(around(text)), wait(1), ready, tap('shuangxin')].flat();
      return wins(`after three times ${text}`, again, again, again, lay(answer));
    }),
    goesOn('one is missing', lay(answer.slice(0, last)), tap('host'), tap(answer[0])),
  ];
}
