// What invites, catches: something can be let go on what the player sees, and a thumb's width around it.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { Drag } from '../../Game/Base/Drag';
import { wiggle } from '../../kit/wiggle';
import { type Collider, contacts } from '../../stage/contacts';
import {
  apply,
  awayFrom,
  boxContains,
  boxesOverlap,
  boxOf,
  corners,
  distance,
  middleOf,
  type Point,
  polygonsOverlap,
} from '../../stage/geometry';
import { Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { thumbSize } from '../../stage/stage';
import type { StoryLevel } from './StoryLevel';

export const thumb = thumbSize.units / 2;
/** Wider pictures are rivers and walls. */
const widest = 420;

/** Whether two things lie side by side, or a thumb apart. */
export function areTogether(a: Node, b: Node): boolean {
  const { x, y, width, height } = a.ownBox;
  const around = {
    x: x - thumb,
    y: y - thumb,
    width: width + 2 * thumb,
    height: height + 2 * thumb,
  };
  return boxesOverlap(around, b.ownBox);
}

const isPicture = (node: Node): boolean =>
  node.get(Sprite)?.endless === false || node.get(comSpSkeleton) !== null;

const isSign = (node: Node) => /^(part|loose|glyph):/.test(node.get(Sprite)?.picture ?? '');
const holdsSign = (node: Node): boolean => isSign(node) || node.children.some(holdsSign);
/** Somebody made of strokes is a character too. */
const isWritten = (node: Node): boolean =>
  isSign(node) || node.children.some((child) => child.made && holdsSign(child));

/** The area, and the picture that it belongs to, in the world. */
function shapesOf(area: Collider): Point[][] {
  const { node, worldPoints } = area;
  if (!isPicture(node)) return [worldPoints];
  const matrix = node.worldMatrix;
  return [worldPoints, corners(node.rect).map((corner) => apply(matrix, corner))];
}

const away = (places: Point[], area: Collider) =>
  Math.min(...shapesOf(area).flatMap((shape) => places.map((place) => awayFrom(place, shape))));

const fromMiddle = (places: Point[], { worldPoints }: Collider) => {
  const middle = middleOf(boxOf(worldPoints));
  return Math.min(...places.map((place) => distance(place, middle)));
};

/** Where a piece was taken, and where it is: the finger, and the middle of what it carries. */
export interface Carried {
  own: Collider;
  before: Point[];
  now: Point[];
  /** It becomes one with another character, and was let go on nobody else. */
  canJoin: boolean;
}

/** The nearest of the areas that catch a piece. Beside an area it has to come from further away. */
export function catching(
  { own, before, now, canJoin }: Carried,
  tags: object,
): Collider | undefined {
  const isPartOf = (node: Node | null): boolean =>
    node !== null && (node === own.node || isPartOf(node.parent));
  const caught = [...contacts.colliders].filter((area) => {
    if (!(area.tag in tags) || isPartOf(area.node)) return false;
    if (polygonsOverlap(own.worldPoints, area.worldPoints)) return true;
    const way = fromMiddle(before, area) - fromMiddle(now, area);
    if (away(now, area) <= thumb) return way > 30;
    // Two characters become one as they are written: side by side, or one below the other.
    const areCharacters = canJoin && isWritten(own.node) && isWritten(area.node);
    return areCharacters && way > 2 * thumb && areTogether(own.node, area.node);
  });
  const order = (area: Collider) => [away(now, area), fromMiddle(now, area)];
  return caught.sort((a, b) => {
    const [[a1, a2], [b1, b2]] = [order(a), order(b)];
    return a1 - b1 || a2 - b2;
  })[0];
}

/** The character written there, which many a finger takes for a piece. */
export function signAt(level: Node, place: Point): Node | undefined {
  const there: Node[] = [];
  const look = (node: Node) => {
    if (!node.live || node.opacity === 0) return;
    if (isSign(node) && boxContains(node.ownBox, place)) there.push(node);
    node.drawOrder.forEach(look);
  };
  look(level);
  return there.at(-1);
}

/** Whoever or whatever stands there in front. */
export function thingAt(level: Node, place: Point, piece?: Node): Node | undefined {
  const there: Node[] = [];
  const look = (node: Node) => {
    if (node === piece || !node.live || node.opacity === 0) return;
    const isThing = (isPicture(node) || node.get(Drag)) && node.width < widest;
    // What it is made of, what it holds and its shadow do not answer for themselves.
    if (!isThing) node.drawOrder.forEach(look);
    else if (boxContains(node.ownBox, place)) there.push(node);
  };
  look(level);
  return there.at(-1);
}

/** Whoever gets what nobody has thought of shakes the head: no wrong guess goes home in silence. */
export function refuse(level: StoryLevel, piece: Node, place: Point): void {
  const inFront = thingAt(level.node, place, piece);
  if (!inFront) return;
  level.sound('mainSound/wrong');
  wiggle(inFront, 9);
}
