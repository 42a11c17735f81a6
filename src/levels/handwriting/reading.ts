// What a stroke on the pad makes of its topic. A stroke in the right spirit counts also a thumb's width
// beside its place, wherever it can't mean another character.
import type { ziManager } from '../../engines/managers/ziManager';
import { distance, type Point } from '../../stage/geometry';
import { shouShi_database } from './shouShi_database';
import { spanOf } from './span';
import { em } from './square';
import { steady } from './steady';
import ways from './ways.json';

/** What was not right: the stroke has to go there, or another one belongs here. */
export type Advice = 'up' | 'down' | 'left' | 'right' | 'stroke';

export interface Reading {
  /** A character; "have" when only the place is wrong. */
  result: string | undefined;
  advice?: Advice;
  /** What the hand may have had in mind. */
  meant?: string;
  /** A right character, though not one that is asked for. */
  also?: string;
}

export const isCharacter = (result: string | undefined): result is string =>
  result !== undefined && result !== 'have';

/** How a hand makes one character of another, on a pad of a width around its middle. */
export interface Way {
  /** The new one among the strokes of the character; none where all of it changes. */
  stroke: number | undefined;
  points: Point[];
}

export function wayOf(topic: string, made: string, width: number): Way {
  const [stroke, ...points] = (ways as Record<string, string>)[topic + made].split(' ');
  const unit = (em * width) / 1024;
  return {
    stroke: stroke === '?' ? undefined : Number(stroke),
    points: points.map((point) => {
      const [x, y] = point.split(',').map(Number);
      return { x: x * unit, y: y * unit };
    }),
  };
}

/** A thumb's width. */
const reach = 95;
/** A line below makes these as well. Whoever finds them is right, and asked for another one. */
const below: Record<string, string> = { 卜: '上', 目: '且', 斤: '丘' };
/** So much less alike than the likeliest stroke may be the one that is wanted. */
const doubt = 0.15;

/** Whether a stroke runs like another one, somewhat longer, shorter or more slanted. */
function isLike(drawn: Point[], way: Point[]): boolean {
  const ends = (points: Point[]) => {
    const { x, y } = spanOf(points);
    return [points[0], points[points.length - 1]].map((end) => ({ x: end.x - x, y: end.y - y }));
  };
  const wanted = ends(way);
  const freedom = 40 + distance(wanted[0], wanted[1]) * 0.35;
  return ends(drawn).every((end, i) => distance(end, wanted[i]) < freedom);
}

function towards(from: Point, to: Point): Advice {
  const [x, y] = [to.x - from.x, to.y - from.y];
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? 'right' : 'left';
  return y > 0 ? 'up' : 'down';
}

/** Points and width are those of the pad. What was found already counts only where nothing else can. */
export function read(
  zi: ziManager,
  topic: string,
  drawn: Point[],
  width: number,
  found: string[] = [],
): Reading {
  const matches = shouShi_database.getMatches(steady(drawn));
  const [start, end] = [drawn[0], drawn[drawn.length - 1]].map((point) =>
    zi.getMakePosOfVec2(point, { width }),
  );
  const exact = zi.getMakeZi(topic, matches[0].id, { start, end });
  if (isCharacter(exact) && !found.includes(exact)) return { result: exact };

  const centre = spanOf(drawn);
  const near = zi
    .getCanMakeDoZiIds(topic)
    .map((made) => {
      const { points } = wayOf(topic, made, width);
      const makes = zi.getZiDiInfo(made)?.makeList?.filter(({ z }) => z === topic) ?? [];
      const kinds = makes.map(({ b }) => b);
      const likeliest = matches.find(({ id }) => kinds.includes(id)) ?? matches[0];
      const isKind = matches[0].match - likeliest.match < doubt;
      const away = distance(centre, spanOf(points));
      return { made, away, kinds, kind: likeliest.id, isKind, points };
    })
    .sort((a, b) => a.away - b.away);
  const open = near.filter(({ made }) => !found.includes(made));
  // Who repeats a stroke wants another character only where that lies nearer, or with a hook that the
  // first one lacks.
  const repeated = near.find(({ made }) => made === exact);
  const isOther = ({ away, kind }: (typeof near)[number]) =>
    !repeated || away < repeated.away || !repeated.kinds.includes(kind);
  const meant = open.find((one) => one.isKind && isOther(one));
  if (meant && meant.away < reach && isLike(drawn, meant.points)) return { result: meant.made };
  if (isCharacter(exact)) return { result: exact };
  const isBelow = matches[0].id === '一' && Math.min(start, end) > 6;
  if (isBelow && below[topic]) return { result: undefined, also: below[topic] };
  if (meant) {
    const advice = towards(centre, spanOf(meant.points));
    return { result: 'have', advice, meant: meant.made };
  }
  const isHere = open.length > 0 && open[0].away < 2 * reach;
  return { result: exact, advice: isHere ? 'stroke' : undefined };
}
