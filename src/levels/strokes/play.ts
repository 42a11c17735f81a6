/*
 * Derives the test plays of a stroke level from its own data, so that a new level needs no script.
 * Two plays reach the goal, one with the first characters and one with the last; a third tries
 * wrong, repeated and empty answers and must not end the level. Parts are numbered from 1 while
 * their outlines are counted from 0, and each tap goes to the middle of an outline, moved to where
 * the square stands.
 */
import {
  goesOn,
  type Play,
  type Step,
  sees,
  seesNo,
  tap,
  trace,
  wait,
  wins,
} from '../../play/script';
import { middleOf, readWay } from './fingers';
import { hiddenIn, writtenBy } from './read';
import type { StrokeData } from './types';
import allWays from './ways.json';

export function plays(data: StrokeData, level: string): Play[] {
  const [side, left, down] = data.square;
  // Scales the outlines from their square of 1024 to the side of this level's square.
  const ways = (allWays as Record<string, string[]>)[level].map((way) => readWay(way, side / 1024));
  const onScreen = ({ x, y }: { x: number; y: number }) => ({ x: x + left, y: y + down });

  const press = (part: number): Step => tap(onScreen(middleOf(ways[part - 1])), 1, 0.25);
  /** Goes along a part, as a thumb does. */
  const follow = (part: number): Step => trace(ways[part - 1].map(onScreen), 0.05);
  // Both ways of playing take a finger that runs along the strokes, but only 'swiped' puts a lit
  // part out when it is pressed again, as the last play expects.
  const isSwiped = data.play === 'swiped' || data.play === 'followed';
  const handIn = [tap('submitBtn', 1, 0.1), wait(1.1)];
  // Touches each part of a set and hands it in. `take` decides whether a part is tapped or
  // followed.
  const find = (character: string, set: number[], take = press): Step => ({
    words: `find ${character}`,
    async run(player) {
      for (const step of [...set.map(take), ...handIn]) await step.run(player);
    },
  });
  const lit = (part: number) => `${data.names.part}${part}`;

  const hidden = hiddenIn(data);
  const [first] = hidden;
  const parts = ways.map((_, i) => i + 1);
  // Looks for two parts that write nothing. The smaller number comes first because `writtenBy`
  // compares ascending lists; three parts give 1,2 then 1,3 then 2,3.
  const nonsense = parts
    .flatMap((a) => parts.filter((b) => b > a).map((b) => [a, b]))
    .find((pair) => !writtenBy(hidden, pair));
  // Without such a pair the play with the wrong answer cannot be made, so the level fails loudly
  // here.
  if (!nonsense) throw new Error(`${level}: every two strokes write something`);
  const [one, other] = nonsense;
  // The second play takes the last characters in reverse and the last set of each, which also
  // tries the other ways to write them. In the third, finding the first character twice must fill
  // only one place on the board.
  return [
    wins(
      'press the strokes',
      ...hidden.slice(0, data.goal).map(({ character, sets }) => find(character, sets[0])),
    ),
    wins(
      `${isSwiped ? 'swipe along' : 'press'} the strokes, the last characters first`,
      ...hidden
        .slice(-data.goal)
        .reverse()
        .map(({ character, sets }) =>
          find(character, sets[sets.length - 1], isSwiped ? follow : press),
        ),
    ),
    goesOn(
      'what is none, what is known, and nothing at all',
      handIn,
      tap('reStartBtn'),
      press(one),
      sees(lit(one)),
      press(one),
      data.play === 'swiped' ? [seesNo(lit(one)), press(one)] : sees(lit(one)),
      press(other),
      handIn,
      seesNo(lit(one), 0.2),
      press(one),
      tap('reStartBtn'),
      seesNo(lit(one), 0.2),
      find(first.character, first.sets[0]),
      sees('copyLabel0/copyLabel001'),
      find(first.character, first.sets[0]),
      seesNo('copyLabel1/copyLabel001'),
      seesNo(lit(first.sets[0][0]), 0.2),
      tap('reader'),
    ),
  ];
}
