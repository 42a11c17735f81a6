// The desktop: where viruses roam, and when it is over. No renderer, no scene.
import { distance, type Point } from '../../../stage/geometry';

/** Where viruses roam. */
export const quyu = { x: 0, y: 170, width: 570, height: 420 };
/** A leg shorter than this looks like dithering. */
const leg = 200;
/** Units in a second. */
export const moveSpeed = 200;
/** So many new ones crash the screen. */
const tooMany = 9;
const programs = 3;

/** Who would be too far from the middle of the screen is taken back by this much. */
const back = 150;
const nearer = (place: number, room: number) =>
  Math.abs(place) > room / 2 ? place - Math.sign(place) * back : place;
export const limitRange = ({ x, y }: Point): Point => ({
  x: nearer(x, quyu.width),
  y: nearer(y, quyu.height),
});

/** Where a virus goes next. */
export function randomQuPos(from: Point, random: () => number): Point {
  let to = from;
  while (distance(from, to) < leg) {
    to = {
      x: quyu.x + (random() - 0.5) * quyu.width,
      y: quyu.y + (random() - 0.5) * quyu.height,
    };
  }
  return to;
}

export interface Counts {
  /** Viruses made in this level. */
  creatorDuNodeNum: number;
  /** Icons that were deleted. */
  deletNum: number;
  /** Icons that used themselves up. */
  xiaohuiNum: number;
}

/** Too many viruses lose, also when the last icon went with them. */
export function endOf({ creatorDuNodeNum, deletNum, xiaohuiNum }: Counts): 'won' | 'lost' | null {
  if (creatorDuNodeNum >= tooMany) return 'lost';
  return deletNum + xiaohuiNum >= programs ? 'won' : null;
}
