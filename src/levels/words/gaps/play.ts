/*
 * Writes the plays of the three gap levels from their data: wins by different ways, losses, and
 * plays after which the game goes on. Tiles reach their gaps through one helper that aims beside a
 * letter: gap 3 is 44 to the right of letter2, gap 1 is 44 to the left of letter1.
 */
import {
  drag,
  goesOn,
  loses,
  type Play,
  type Step,
  sees,
  seesNo,
  tap,
  trace,
  wait,
  wins,
} from '../../../play/script';
import { ready } from '../../slots/solve';
import type { CommaData, MisreadData, RunawayData } from '../types';
import { answerTiles } from '../verses/read';
import { commasOf, gapOf } from './read';

/** A finger lets go in the gap, or a little off. */
const into = (thing: string, gap: number, dx = 0, dy = 0): Step =>
  gap > 1 ? drag(thing, [`letter${gap - 1}`, 44 + dx, dy]) : drag(thing, ['letter1', -44 + dx, dy]);

export function commaPlays({ sentence }: CommaData): Play[] {
  const commas = commasOf(sentence);
  const [first] = commas;
  // Gap 1 is left out, since CommaLevel does not open the gap before all words. With commas in 2
  // and 4 this picks 3.
  const wrong = [2, 3, 4].find((gap) => !commas.includes(gap)) ?? 2;
  return [
    wins('comma by comma', ...commas.map((gap) => into('DouHao', gap))),
    wins('the last one first', ...[...commas].reverse().map((gap) => into('DouHao', gap))),
    loses('one in a wrong gap', into('DouHao', wrong)),
    loses('the same after a right one', into('DouHao', first), into('DouHao', wrong)),
    goesOn(
      'the same gap again, before all words, and nowhere',
      tap('DouHao'),
      into('DouHao', first),
      into('DouHao', first),
      // Along the edge, not over another gap.
      trace(['DouHao', { x: -350, y: -440 }, ['letter1', -44, 0]]),
      wait(0.3),
      drag('DouHao', 'host'),
      tap('copy of DouHao'),
      drag('copy of DouHao', 'host'),
      tap('host'),
      sees('copy of DouHao'),
    ),
  ];
}

/**
 * The second play lays the comma in gap 2 and waits until the cross is gone, so gap 2 must hold a
 * comma in neither reading. In the last play a tap takes the comma out, and the button then has
 * nothing to judge.
 */
export function misreadPlays({ sentence, misread }: MisreadData): Play[] {
  const [right, wrong] = [commasOf(sentence)[0], commasOf(misread)[0]];
  return [
    wins('the comma in its gap', into('DouHao', right), tap('tijiao')),
    wins(
      'after one that was taken back, and one in a gap that means nothing',
      tap('tijiao'),
      into('DouHao', wrong),
      tap('chexiao'),
      tap('tijiao'),
      into('DouHao', 2),
      tap('tijiao'),
      wait(2),
      into('DouHao', wrong),
      into('DouHao', right),
      tap('tijiao'),
    ),
    loses('the other reading', into('DouHao', wrong), tap('tijiao')),
    goesOn('taken out', tap('DouHao'), into('DouHao', wrong), tap('DouHao'), tap('tijiao')),
  ];
}

export function runawayPlays({ sayings, tiles }: RunawayData): Play[] {
  // The ready step comes first because the level is locked while a row settles or a tile is
  // judged.
  const home = ([saying]: RunawayData['sayings'][number], dx = 0, dy = 0): Step[] => [
    ready,
    into(answerTiles(saying)[0], gapOf(saying), dx, dy),
  ];
  const [[first]] = sayings;
  const [runaway] = answerTiles(first);
  // A wrong face for the right gap. The next try puts the right face in gap 1, so the first saying
  // must not be one that lost its first character.
  const other = [...tiles].find((tile) => tile !== runaway) ?? '';
  return [
    wins('all come home', ...sayings.map((saying) => home(saying))),
    goesOn(
      'another one, another gap, and only tapped',
      ready,
      into(other, gapOf(first)),
      ready,
      into(runaway, 1),
      ready,
      tap(runaway),
      ready,
      drag(runaway, 'host'),
      seesNo('guest1'),
      ...home(sayings[0]),
      sees('guest1'),
    ),
  ];
}
