// What all figures are made of: pictures that follow a clip, and signs that fly around them.
import type { Clip, Pose } from '../stage/clip';
import { poseOf } from '../stage/clip';
import type { Figure, Puppet } from '../stage/figure';
import type { Point } from '../stage/geometry';
import { Sprite } from '../stage/looks';
import { Node } from '../stage/node';
import { pictures } from '../stage/pictures';

/** A figure that can be made in any size. */
export interface SizedFigure extends Figure {
  /** Its usual size in units: how tall people are, how wide anything else is. */
  size: number;
  /** Width and height for a size of 1, for fingers. */
  shape: [width: number, height: number];
  /** It stands on its place; without that it lies around it. */
  stands: boolean;
  make(node: Node, size?: number): Puppet;
}

export const rest: Clip = { seconds: 1, parts: {} };

export function put(node: Node, pose: Pose, x = 0, y = 0): void {
  node.x = x + pose.x;
  node.y = y + pose.y;
  node.angle = pose.angle;
  node.scaleX = pose.scaleX;
  node.scaleY = pose.scaleY;
  node.lean = pose.bend;
  node.opacity = Math.round(pose.opacity * 255);
}

export function hasPicture(name: string): boolean {
  try {
    return Boolean(pictures.info(name));
  } catch {
    return false;
  }
}

/** Where a point of a part is beside it, as if the part had its usual size: it may have shrunk to nothing. */
export function besideOf({ x, y, angle }: Node, point: Point): Point {
  const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  return { x: x + point.x * cos - point.y * sin, y: y + point.x * sin + point.y * cos };
}

/** A sign is above the head, and beside that of somebody who has turned over. */
export function atHead({ angle }: Node, { x, y }: Point, across: number, up: number): Point {
  const isOver = Math.cos((angle * Math.PI) / 180) < 0;
  return isOver ? { x: x + across * 2.2, y: y - up * 0.8 } : { x: x + across, y: y + up };
}

export const group = (parent: Node, name: string): Node => parent.addChild(new Node(name));

/** A picture as part of a figure. Its joint is the point of the drawing it turns about. */
export class Piece {
  readonly node: Node;
  readonly look: Sprite;
  private shown = '';

  /** Without a width it is as large as it was drawn, and lies where it was drawn. */
  constructor(
    parent: Node,
    name: string,
    private readonly how: { joint?: [x: number, y: number]; width?: number } = {},
  ) {
    this.node = group(parent, name);
    this.look = this.node.add(Sprite, { placed: how.width === undefined });
  }

  /** Clips say 'none' for a while without a picture. */
  show(picture = 'none'): void {
    if (picture === this.shown) return;
    this.shown = picture;
    this.node.active = picture !== 'none';
    if (!this.node.active) return;
    const { width, height, x = 0, y = 0 } = pictures.info(picture);
    const { joint } = this.how;
    if (this.how.width) this.look.zoom = this.how.width / width;
    this.look.picture = picture;
    if (!joint) return;
    this.node.anchorX = 0.5 - (x - joint[0]) / width;
    this.node.anchorY = 0.5 - (y - joint[1]) / height;
  }
}

/** Any picture can be a sign. */
const signWidth = 40;
const flying = /^(mark|mouth|bit|front)/;
/** Beside the head, from the mouth, from the middle, and before those who have no hands. */
export type SignPlace = 'mark' | 'mouth' | 'bit' | 'front';

/**
 * The small pictures of a clip: "mark", "front", "mouth1" …, "bit1" … They stay upright when it
 * turns.
 */
export class Signs {
  private readonly root: Node;
  private readonly pieces = new Map<string, Piece>();
  private readonly ofClip = new Map<Clip, string[]>();
  private shown: string[] = [];

  constructor(
    parent: Node,
    /** How much larger they are than beside an animal of 128 units. */
    private readonly size: number,
    private readonly placeOf: (place: SignPlace) => Point | null,
  ) {
    this.root = group(parent, 'signs');
    this.root.zIndex = 9;
  }

  pose(clip: Clip, time: number): void {
    let names = this.ofClip.get(clip);
    if (!names) {
      names = Object.keys(clip.parts).filter((name) => flying.test(name));
      this.ofClip.set(clip, names);
    }
    for (const name of this.shown) if (!names.includes(name)) this.pieces.get(name)?.show();
    this.shown = names;
    for (const name of names) this.poseOne(clip, name, time);
  }

  private poseOne(clip: Clip, name: string, time: number): void {
    let piece = this.pieces.get(name);
    if (!piece) {
      const place = group(this.root, name);
      place.scale = this.size;
      piece = new Piece(place, 'sign', { width: signWidth });
      this.pieces.set(name, piece);
    }
    const pose = poseOf(clip, name, time);
    const place = this.placeOf(name.replace(/\d+$/, '') as SignPlace);
    piece.show(place ? pose.picture : 'none');
    const { node } = piece;
    if (!node.active || !node.parent || !place) return;
    node.parent.position = place;
    put(node, pose);
    node.colour = pose.colour ?? '#ffffff';
  }
}

/** Tints all pictures below some nodes at once. */
export class Dye {
  private last = '#ffffff';
  private readonly roots: Node[];
  constructor(...roots: Node[]) {
    this.roots = roots;
  }

  show(colour = '#ffffff'): void {
    if (colour === this.last) return;
    this.last = colour;
    for (const root of this.roots) {
      root.walk((node) => {
        node.colour = colour;
      });
    }
  }
}
