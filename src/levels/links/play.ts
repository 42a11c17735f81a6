import { drag, goesOn, loses, on, type Play, type Step, tap, wait, wins } from '../../play/script';
import { rightOrder } from './order';
import { rulesOf } from './rules';
import { read, type Side } from './sides';
import type { LinkData } from './types';

/** Links a pair, beginning on the left or on the right, by turns. What is tapped begins on the left. */
export function link(data: LinkData, level: string, pair: number, partner = pair): Step[] {
  const order = rightOrder(data.pairs.length, level);
  const ends = [`SpriteLeft${pair + 1}`, `SpriteRight${order.indexOf(partner) + 1}`];
  if (rulesOf(data).taps === 'pair') return ends.map((end) => tap(end));
  if (pair % 2) ends.reverse();
  return [drag(ends[0], ends[1], 0.25)];
}

const nameOf = (side: Side) => read(side).name;

/** Somebody else's partner, who does not fit the first item either. */
function strangerIn({ pairs, alsoFits = {} }: LinkData): number {
  const first = nameOf(pairs[0][0]);
  return pairs.findIndex(([, right], i) => i > 0 && !(first + nameOf(right) in alsoFits));
}

/** Takes what also fits, and links it anew. */
function astray(data: LinkData, level: string): Step[] {
  const [wrong = ''] = Object.keys(data.alsoFits ?? {});
  const left = data.pairs.findIndex(([one]) => wrong.startsWith(nameOf(one)));
  const right = data.pairs.findIndex(([, other]) => wrong.endsWith(nameOf(other)));
  const again = rulesOf(data).relinks ? [] : [tap('chongwan')];
  return [...link(data, level, left, right), ...again, ...link(data, level, left)];
}

export function plays(data: LinkData, level: string): Play[] {
  const { seconds, timer, opening } = rulesOf(data);
  const greeting = opening ? [wait(6)] : [];
  const pairs = [...data.pairs.keys()];
  const all = wins('every pair', greeting, ...pairs.map((pair) => link(data, level, pair)));
  const curious = goesOn(
    'wrong partners, taps, a line into nothing',
    greeting,
    link(data, level, 0, strangerIn(data)),
    tap('SpriteLeft2', 2),
    tap('SpriteRight1'),
    drag('SpriteLeft1', { x: 0, y: -560 }),
    drag('SpriteLeft1', 'SpriteLeft3'),
  );
  if (data.alsoFits) curious.steps.push(...astray(data, level));
  if (timer === 'label') return [all, curious];
  const late = loses('the time is up', greeting, link(data, level, 0), wait(seconds + 1));
  return [all, curious, on('tt', late)];
}
