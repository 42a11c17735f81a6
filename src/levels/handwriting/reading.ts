// What a stroke on the pad makes of its topic. A stroke in the right spirit counts also a thumb's width
// beside its place, wherever it can't mean another character.
import type { ziManager } from '../../engines/managers/ziManager';
import { distance, type Point } from '../../stage/geometry';
import { shouShi_database } from './shouShi_database';
import { spanOf } from './span';
import { em } from './square';
import { steady } from './steady';
import ways from './ways.json';

/** What was not right: the place, the length, or the stroke itself. */
export type Advice = 'up' | 'down' | 'left' | 'right' | 'long' | 'short' | 'stroke';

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

/** Some strokes have two places: the likelier one comes first. */
function waysOf(topic: string, made: string, width: number): Way[] {
  const unit = (em * width) / 1024;
  return (ways as Record<string, string>)[topic + made].split(' | ').map((way) => {
    const [stroke, ...points] = way.split(' ');
    return {
      stroke: stroke === '?' ? undefined : Number(stroke),
      points: points.map((point) => {
        const [x, y] = point.split(',').map(Number);
        return { x: x * unit, y: y * unit };
      }),
    };
  });
}
export const wayOf = (topic: string, made: string, width: number): Way =>
  waysOf(topic, made, width)[0];

/** A thumb's width; more where a stroke can mean only one character. */
const reach = { one: 125, many: 95 };
/** A line in that row makes these as well. Whoever finds them is right, and asked for another one. */
const rightToo: Record<string, string> = {
  ...{ 卜3: '上', 目3: '且', 斤3: '丘', 汨3: '沮' },
  ...{ 小1: '不', 刀1: '万' },
  ...{ 兀2: '无', 干2: '丰', 尸2: '尹' },
};
const rowOf = (cell: number) => Math.ceil(cell / 3);
/** So much less alike than the likeliest stroke may be the one that is wanted. */
const doubt = 0.15;
/** Units by which a stroke lies farther from one that has a hook, or has none, unlike it. */
const lacksHook = 30;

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

const sizeOf = (points: Point[]): number => {
  const { width, height } = spanOf(points);
  return Math.hypot(width, height);
};

/** Where a stroke turns back, or else its end: with its hook or without, it goes as far. */
const tipOf = (points: Point[]): Point =>
  points.reduce((far, point) =>
    distance(points[0], point) > distance(points[0], far) ? point : far,
  );

/** How far a stroke begins and ends beside another one; who means a hook mostly writes it. */
function besides(drawn: Point[], way: Point[]): number {
  const hooks = [drawn, way].map((points) => distance(tipOf(points), points[points.length - 1]));
  const isOther = hooks.some((hook) => hook < 12) && hooks.some((hook) => hook > 20);
  const tip = distance(tipOf(drawn), tipOf(way));
  return distance(drawn[0], way[0]) + tip + (isOther ? lacksHook : 0);
}

/** Many hands leave a hook out, and set a dot in any direction. */
function isWrittenAs(kinds: string[], id: string, drawn: Point[], way: Point[]): boolean {
  if (kinds.includes('亅') && id === '丨') return true;
  return kinds.includes('丶') && sizeOf(drawn) < sizeOf(way) * 1.4;
}

/** Why a stroke of the right kind is not the wanted one. */
function faultOf(drawn: Point[], way: Point[], isOnly: boolean): Advice | undefined {
  const [size, wanted] = [sizeOf(drawn), sizeOf(way)];
  if (size > wanted * 2 + 60) return 'long';
  if (wanted > 120 && size < wanted * 0.3) return 'short';
  const [centre, goal] = [spanOf(drawn), spanOf(way)];
  if (distance(centre, goal) >= reach[isOnly ? 'one' : 'many']) return towards(centre, goal);
  return isOnly || isLike(drawn, way) ? undefined : 'stroke';
}

const worth = ({ result, also, advice }: Reading): number =>
  isCharacter(result) ? 3 : also ? 2 : Number(advice !== undefined);

/**
 * Points and width are those of the pad. What was found already counts only where nothing else can. A
 * stroke written from its end to its beginning is the same stroke.
 */
export function read(
  zi: ziManager,
  topic: string,
  drawn: Point[],
  width: number,
  found: string[] = [],
): Reading {
  const hands = [drawn, [...drawn].reverse()];
  const [forth, back] = hands.map((way) => shouShi_database.getMatches(steady(way))[0].match);
  // A level line to the left is a line across, not one that falls to the left.
  if (back - forth > doubt) hands.reverse();
  const first = readOneWay(zi, topic, hands[0], width, found);
  if (isCharacter(first.result) || forth - back > doubt) return first;
  const second = readOneWay(zi, topic, hands[1], width, found);
  return worth(second) > worth(first) ? second : first;
}

function readOneWay(
  zi: ziManager,
  topic: string,
  drawn: Point[],
  width: number,
  found: string[],
): Reading {
  const matches = shouShi_database.getMatches(steady(drawn));
  const [start, end] = [drawn[0], drawn[drawn.length - 1]].map((point) =>
    zi.getMakePosOfVec2(point, { width }),
  );
  const exact = zi.getMakeZi(topic, matches[0].id, { start, end });

  const centre = spanOf(drawn);
  const answers = zi.getCanMakeDoZiIds(topic);
  const near = answers
    .flatMap((made) => waysOf(topic, made, width).map(({ points }) => ({ made, points })))
    .map(({ made, points }) => {
      const makes = zi.getZiDiInfo(made)?.makeList?.filter(({ z }) => z === topic) ?? [];
      const kinds = makes.map(({ b }) => b);
      const likeliest = matches.find(({ id }) => kinds.includes(id)) ?? matches[0];
      const isAlike = matches[0].match - likeliest.match < doubt;
      const isKind = isAlike || isWrittenAs(kinds, matches[0].id, drawn, points);
      const away = distance(centre, spanOf(points));
      const fault = faultOf(drawn, points, answers.length === 1);
      const beside = besides(drawn, points);
      return { made, away, beside, kinds, kind: likeliest.id, isAlike, isKind, fault };
    })
    .sort((a, b) => a.away + a.beside - b.away - b.beside);
  const open = near.filter(({ made }) => !found.includes(made));
  if (isCharacter(exact) && !found.includes(exact)) {
    // The cells are coarse: 田 begins on the upper line of 日, 由 well above it.
    const [closest] = open.filter(({ isKind }) => isKind).sort((a, b) => a.beside - b.beside);
    const own = open.filter(({ made }) => made === exact).map(({ beside }) => beside);
    const isCloser = closest && closest.beside < Math.min(...own) * 0.85;
    return { result: isCloser ? closest.made : exact };
  }
  // Who repeats a stroke wants another character only where that lies nearer, or with a hook that the
  // first one lacks.
  const repeated = near.find(({ made }) => made === exact);
  const isOther = ({ away, kind, isAlike }: (typeof near)[number]) =>
    !repeated || away < repeated.away || (isAlike && !repeated.kinds.includes(kind));
  const isLevel = matches[0].id === '一' && rowOf(start) === rowOf(end);
  const also = isLevel && !isCharacter(exact) ? rightToo[topic + rowOf(start)] : undefined;
  if (also) return { result: undefined, also };
  const meant = open.find((one) => one.isKind && isOther(one));
  if (meant && !meant.fault) return { result: meant.made };
  if (isCharacter(exact)) return { result: exact };
  if (meant) return { result: 'have', advice: meant.fault, meant: meant.made };
  const isHere = open.length > 0 && open[0].away < reach.one;
  return { result: undefined, advice: isHere ? 'stroke' : undefined };
}
