import {
  drag,
  goesOn,
  loses,
  type Play,
  type Step,
  sees,
  seesNo,
  tap,
  wait,
  wins,
} from '../../../play/script';
import { ready } from '../../slots/solve';
import type { CommaData, MisreadData, RunawayData } from '../types';
import { answerTiles } from '../verses/read';
import { commasOf, gapOf, readingsOf } from './read';

/** A finger lets go in the gap, or a little off. */
const into = (thing: string, gap: number, dx = 0, dy = 0): Step =>
  gap > 1 ? drag(thing, [`letter${gap - 1}`, 44 + dx, dy]) : drag(thing, ['letter1', -44 + dx, dy]);

export function commaPlays(data: CommaData): Play[] {
  const [commas, ...others] = readingsOf(data).map(commasOf);
  const [first] = commas;
  const wrong = [2, 3, 4].find((gap) => ![commas, ...others].flat().includes(gap)) ?? 2;
  return [
    wins('comma by comma', ...commas.map((gap) => [into('comma', gap)])),
    ...others.map((gaps) =>
      wins('another way to read it', ...gaps.map((gap) => into('comma', gap))),
    ),
    wins('the last one first', [...[...commas].reverse().map((gap) => into('comma', gap))]),
    loses('wrong twice', into('comma', first), into('comma', wrong), ready, into('comma', wrong)),
    wins('wrong once', into('comma', wrong), ready, ...commas.map((gap) => into('comma', gap))),
    goesOn(
      'the same gap again, and nowhere',
      tap('comma'),
      into('comma', first),
      into('comma', first),
      drag('comma', 'host'),
      tap('copy of comma'),
      drag('copy of comma', 'host'),
      tap('host'),
      sees('copy of comma'),
    ),
  ];
}

export function misreadPlays({ sentence, misread }: MisreadData): Play[] {
  const [right, wrong] = [commasOf(sentence)[0], commasOf(misread)[0]];
  return [
    wins('the comma in its gap', into('comma', right), sees('reading'), tap('tijiao')),
    wins(
      'after the other reading, and none',
      tap('tijiao'),
      into('comma', wrong),
      sees('misreading'),
      tap('chexiao'),
      seesNo('misreading'),
      into('comma', 2),
      tap('tijiao'),
      wait(2),
      into('comma', wrong),
      into('comma', right),
      tap('tijiao'),
    ),
    loses('the other reading', into('comma', wrong), tap('tijiao')),
    goesOn('taken out', tap('comma'), into('comma', right), tap('comma'), seesNo('reading')),
  ];
}

export function runawayPlays({ sayings, tiles }: RunawayData): Play[] {
  const home = ([saying]: RunawayData['sayings'][number], dx = 0, dy = 0): Step[] => [
    ready,
    into(answerTiles(saying)[0], gapOf(saying), dx, dy),
  ];
  return [
    wins('all come home', ...sayings.map((saying) => home(saying))),
    wins('by tapping', ...sayings.map(([saying]) => [ready, tap(answerTiles(saying)[0])])),
    wins('with a clumsy hand', ...sayings.map((saying, i) => home(saying, i % 2 ? 50 : -50, 30))),
    goesOn(
      'somebody else, and in front of all',
      into(tiles[4], 2),
      wait(2),
      into(tiles[0], 1),
      wait(2),
      tap(tiles[3]),
      wait(2),
      drag(tiles[3], 'host'),
      seesNo('guest1'),
      ...home(sayings[0]),
      sees('guest1'),
    ),
  ];
}
