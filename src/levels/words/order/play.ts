/*
 * Writes the plays that test a sentence level from its table alone: each accepted sentence wins,
 * the answer backwards and each silly text lose, and an unfilled row goes on. Texts are cut into
 * words and then turned into tile names, which the taps and drags need.
 */
import { drag, goesOn, loses, type Play, tap, wins } from '../../../play/script';
import { namesOf } from '../../slots/board';
import { ready } from '../../slots/solve';
import type { OrderData } from '../types';
import { cut, sentencesOf, wordsOf } from './read';

export function orderPlays(data: OrderData): Play[] {
  const words = wordsOf(data);
  const names = namesOf(words);
  /** The names of the tiles that write a text. */
  const tilesOf = (text: string): string[] => {
    const left = [...names];
    return (cut(text, words) ?? []).map((word) => {
      // Tiles with the same word differ by a number after a space, so only the part before it is
      // compared. Taking the name out of left gives the second 我 the tile "我 2".
      const i = left.findIndex((name) => name.split(' ')[0] === word);
      return left.splice(i, 1)[0];
    });
  };
  const lay = (tiles: string[]) => tiles.map((tile) => tap(tile, 1, 0.1));
  const sentences = sentencesOf(data);
  const answer = tilesOf(sentences[0]);
  const [first, second, ...others] = answer;
  /** The whole row with this in it. */
  const around = (text: string): string[] => {
    const tiles = tilesOf(text);
    // Only a full row is judged, so other tiles fill it up. In level26, 姜太公上钩 takes three tiles,
    // and 钓, 鱼, 愿 and 者 make it seven.
    return [...tiles, ...names.filter((name) => !tiles.includes(name))].slice(0, answer.length);
  };
  // The second word is left out and then let go on the first. Where words make room it has to land
  // on the right half, to come behind the first in slot 1.
  const forgotten = [ready, ...lay([first, ...others]), drag(second, [first, 44, 20])];
  const staysThere = data.slotPiece !== undefined;
  return [
    ...sentences.map((sentence) => wins(sentence, ready, lay(tilesOf(sentence)))),
    wins(
      'carried there, after some had been taken back',
      tap('shuangxin'),
      lay([second, first]),
      tap('shuangxin'),
      ...(data.hasUndo
        ? [...lay([first, ...others.slice(1)]), tap('cancelBtn', answer.length)]
        : []),
      ...answer.map((tile, i) => drag(tile, `slot${i + 1}`)),
    ),
    staysThere
      ? loses('no word makes way for one that was forgotten', forgotten, tap(second))
      : wins('one was forgotten and is let go between two others', forgotten),
    loses('backwards', ready, lay([...answer].reverse())),
    ...Object.keys(data.silly ?? {}).map((text) => loses(text, ready, lay(around(text)))),
    goesOn('one is missing', lay(answer.slice(0, -1)), tap('host'), tap(first)),
  ];
}
