// Where a bubble finds room: near the head that speaks, and off faces and what is needed.
import { between, boxContains, clamp, middleOf, type Point, type Rect } from '../stage/geometry';

/** What a bubble should not lie on. */
export interface Obstacle {
  box: Rect;
  /** How bad it is when all of it is covered. */
  weight: number;
  /** A strip across it is as bad as all of it, as with a face. */
  isWhole?: boolean;
  /** Who speaks. */
  isOwn?: boolean;
  /** Words do not come to lie on it, but those that lie there stay. */
  isPassing?: boolean;
  /** Nobody takes what is said for its words. */
  isThing?: boolean;
}

/** Where middles of bubbles may be. */
export interface Bounds {
  left: number;
  right: number;
  lowest: number;
  highest: number;
}

export const tailHeight = 26;
/** The tail stays this far from the ends of the bubble. */
export const tailInset = 40;

/** A place beside a head, and how far it is from the usual one. */
export interface Spot {
  effort: number;
  /** The middle of a bubble of this size. */
  at(head: Rect, size: { width: number; height: number }): Point;
}

const above = (aside: number, lift: number): Spot => ({
  effort: Math.abs(aside) * 0.3 + lift / 150,
  at: (head, { width, height }) => ({
    x: middleOf(head).x + aside * (width / 2 - tailInset),
    y: head.y + head.height + tailHeight + lift + height / 2,
  }),
});
const beside = (side: -1 | 1, rise: number): Spot => ({
  effort: 0.5 + Math.abs(rise - 0.5) * 0.2,
  at: (head, { width }) => ({
    x: middleOf(head).x + side * (head.width / 2 + tailHeight + width / 2),
    y: head.y + head.height * rise,
  }),
});
const below = (aside: number, drop = 0): Spot => ({
  effort: 0.7 + Math.abs(aside) * 0.2 + drop / 150,
  at: (head, { width, height }) => ({
    x: middleOf(head).x + aside * (width / 2 - tailInset),
    y: head.y - tailHeight - drop - height / 2,
  }),
});

export const usual = above(0, 0);
const spots: Spot[] = [
  usual,
  ...[0, 40, 80].flatMap((lift) => [-1, -0.5, 0, 0.5, 1].map((aside) => above(aside, lift))),
  ...[0.2, 0.5, 0.9].flatMap((rise) => [beside(1, rise), beside(-1, rise)]),
  ...[0, -1, 1].map((aside) => below(aside)),
];
/** In a crowd there is often room only further down. */
const spotsInCrowd: Spot[] = [
  ...spots,
  ...[-0.5, 0.5].map((aside) => below(aside)),
  ...[0, -0.5, 0.5, -1, 1].map((aside) => below(aside, 40)),
];

export const into = ({ x, y }: Point, { left, right, lowest, highest }: Bounds): Point => ({
  x: clamp(x, left, right),
  y: clamp(y, lowest, highest),
});

const common = (a: Rect, b: Rect): number =>
  Math.max(0, Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x)) *
  Math.max(0, Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y));

/** A little of a thing may be covered, but nothing of a face. */
const tolerated = 0.08;
/** Words with somebody else between them and who speaks seem to be that one's. */
const misleading = 3;
/** The same with a thing, such as the hat of who speaks. */
const apart = 0.6;

function costOf(
  { effort, at }: Spot,
  head: Rect,
  size: { width: number; height: number },
  bounds: Bounds,
  obstacles: Obstacle[],
): number {
  const wanted = at(head, size);
  const { x, y } = into(wanted, bounds);
  const box = { x: x - size.width / 2, y: y - size.height / 2, ...size };
  const to = middleOf(head);
  const from = {
    x: clamp(to.x, box.x, box.x + box.width),
    y: clamp(to.y, box.y, box.y + box.height),
  };
  const way = [0.2, 0.5, 0.8].map((share) => between(from, to, share));
  let cost = effort + Math.hypot(x - wanted.x, y - wanted.y) / 250;
  for (const { box: other, weight, isWhole, isOwn, isThing } of obstacles) {
    const area = other.width * other.height;
    const covered = common(box, other);
    const room = size.width * size.height;
    if (isWhole) cost += (weight * covered) / Math.max(1, Math.min(area, room));
    else cost += weight * Math.max(0, covered / Math.max(area, room / 2) - tolerated);
    if (!isOwn && !covered && way.some((point) => boxContains(other, point))) {
      cost += isThing ? apart : misleading;
    }
  }
  return cost;
}

/**
 * How much better another spot must be: nobody can read what jumps about, and in a crowd things come
 * and go all the time.
 */
const gainFor = (moves: number, isCrowded: boolean) =>
  isCrowded ? 2 : Math.min(0.8 + 0.9 * moves, 2);

/** The best spot; the one that a bubble has is kept unless another is clearly better. */
export function findSpot(
  head: Rect,
  size: { width: number; height: number },
  bounds: Bounds,
  obstacles: Obstacle[],
  { spot: now, moves, isCrowded }: { spot: Spot | null; moves: number; isCrowded: boolean },
): Spot {
  const all = isCrowded ? spotsInCrowd : spots;
  const cost = (spot: Spot, around = obstacles) => costOf(spot, head, size, bounds, around);
  const costs = all.map((spot) => cost(spot));
  const least = Math.min(...costs);
  const lasting = obstacles.filter(({ isPassing }) => !isPassing);
  const enough = least + gainFor(moves, isCrowded);
  return now && cost(now, lasting) < enough ? now : all[costs.indexOf(least)];
}
