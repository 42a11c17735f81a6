import {
  goesOn,
  type Play,
  type Step,
  sees,
  seesNo,
  tap,
  trace,
  wait,
  waitFor,
  wins,
} from '../../play/script';
import { middleOf, readWay } from './fingers';
import { cutsOf, type Hidden, hiddenIn, meantBy, nearly, writtenBy } from './read';
import { byEase } from './riddles';
import type { StrokeData } from './types';
import allWays from './ways.json';

export function plays(data: StrokeData, level: string): Play[] {
  const [side, left, down] = data.square;
  const ways = (allWays as Record<string, string[]>)[level].map((way) => readWay(way, side / 1024));
  const onScreen = ({ x, y }: { x: number; y: number }) => ({ x: x + left, y: y + down });

  const press = (part: number): Step => tap(onScreen(middleOf(ways[part - 1])), 1, 0.25);
  /** Goes along a part, as a thumb does. */
  const follow = (part: number): Step => trace(ways[part - 1].map(onScreen), 0.05);
  /** The next one can be taken at once. */
  const find = (character: string, set: number[], take = press): Step => ({
    words: `find ${character}`,
    async run(player) {
      for (const step of [...set.map(take), tap('submitBtn', 1, 0.1)]) await step.run(player);
    },
  });

  const hidden = hiddenIn(data);
  // Whoever hands in everything twice finds the others twice.
  const single = hidden.filter((one) => {
    const others = hidden.filter((other) => other !== one);
    return !one.sets.some((set) => writtenBy(others, set));
  });
  const wanted = single.slice(0, data.goal);
  const [first] = hidden;
  const [easiest, next] = byEase(hidden, data.character);
  const hang = ({ character, sets }: Hidden) => find(character, sets[0]);
  const cuts = cutsOf(data);
  // Three strokes that write nothing, not even nearly.
  const three = ways.flatMap((_, a) =>
    ways
      .slice(a + 1)
      .flatMap((_, b) => ways.slice(a + b + 2).map((_, c) => [a, a + b + 1, a + b + c + 2])),
  );
  const nonsense = three
    .map((parts) => parts.map((part) => part + 1))
    .find((parts) => !meantBy(hidden, cuts, parts) && !nearly(hidden, parts));
  if (!nonsense) throw new Error(`${level}: everything writes something`);
  // An everyday character without one of its strokes.
  const short = byEase(hidden, data.character)
    .flatMap(({ sets }) => sets.flatMap((set) => set.map((part) => ({ set, part }))))
    .map(({ set, part }) => ({ part, rest: set.filter((one) => one !== part) }))
    .find(({ rest }) => !meantBy(hidden, cuts, rest) && nearly(hidden, rest)?.way === 'more');
  if (!short) throw new Error(`${level}: nothing is one stroke short`);
  const misses = [...nonsense.map(press), tap('submitBtn'), wait(1.6)];
  return [
    wins('press the strokes', ...wanted.map(({ character, sets }) => find(character, sets[0]))),
    wins(
      'swipe along the strokes, the last characters first',
      ...hidden
        .slice(-data.goal)
        .reverse()
        .map(({ character, sets }) => find(character, sets[sets.length - 1], follow)),
    ),
    goesOn(
      'what is none, what is known, and nothing at all',
      tap('submitBtn'),
      ...nonsense.map(press),
      sees(`part${nonsense[0]}`),
      press(nonsense[0]),
      seesNo(`part${nonsense[0]}`),
      press(nonsense[0]),
      tap('submitBtn'),
      wait(2),
      seesNo(`part${nonsense[1]}`),
      ...first.sets[0].map(press),
      tap('submitBtn'),
      wait(0.4),
      wait(0.9),
      wait(1),
      find(first.character, first.sets[0]),
      ...first.sets[0].map(press),
      tap('submitBtn'),
      wait(2),
      tap('reader'),
    ),
    goesOn(
      'one stroke short: what is taken stays, and one tap more makes it whole',
      ...short.rest.map(press),
      tap('submitBtn'),
      wait(2),
      ...short.rest.map((part) => sees(`part${part}`, 0)),
      press(short.part),
      tap('submitBtn'),
      wait(2),
      ...short.rest.map((part) => seesNo(`part${part}`, 0)),
    ),
    goesOn(
      'who finds nothing is asked for one that is missing',
      hang(easiest),
      misses,
      misses,
      seesNo(`sign-${next.character}`, 0),
      misses,
      waitFor(`sign-${next.character}`, 1),
      sees(`part${next.sets[0][0]}`, 0),
      wait(2),
      hang(next),
      seesNo(`sign-${next.character}`),
    ),
  ];
}
