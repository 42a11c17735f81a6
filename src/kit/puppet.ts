// What all figures are made of: pictures that follow a clip, and signs that fly around them.
import type { Clip, Pose } from '../stage/clip';
import { poseOf } from '../stage/clip';
import type { Figure, Puppet } from '../stage/figure';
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

  show(picture: string): void {
    if (picture === this.shown) return;
    this.shown = picture;
    this.node.active = picture !== '';
    if (!picture) return;
    const { width, height, x = 0, y = 0 } = pictures.info(picture);
    const { joint } = this.how;
    if (this.how.width) this.look.zoom = this.how.width / width;
    this.look.picture = picture;
    if (!joint) return;
    this.node.anchorX = 0.5 - (x - joint[0]) / width;
    this.node.anchorY = 0.5 - (y - joint[1]) / height;
  }
}

/** Where signs and drops come from, counted from the figure's foot. */
export interface Places {
  top: readonly [x: number, y: number];
  mouth: readonly [x: number, y: number];
  middle: readonly [x: number, y: number];
  /** How much larger they are than beside an animal of 128 units. */
  scale: number;
}

/** Any picture can be a sign. */
const signWidth = 40;
const flying = /^(mark|mouth|bit)/;

/** The small pictures of a clip: "mark" above the head, "mouth1" …, and "bit1" … all around. */
export class Signs {
  private readonly pieces = new Map<string, Piece>();
  private readonly names: string[];

  constructor(
    private readonly root: Node,
    private readonly places: Places,
    clips: Record<string, Clip>,
  ) {
    const parts = Object.values(clips).flatMap((clip) => Object.keys(clip.parts));
    this.names = [...new Set(parts)].filter((name) => flying.test(name));
  }

  pose(clip: Clip, time: number, dx = 0, dy = 0): void {
    for (const name of this.names) {
      const used = name in clip.parts;
      let piece = this.pieces.get(name);
      if (!used && !piece) continue;
      if (!piece) {
        piece = new Piece(group(this.root, name), 'sign', { width: signWidth });
        this.pieces.set(name, piece);
      }
      const { node } = piece;
      const pose = poseOf(clip, name, time);
      piece.show(used && pose.picture && pose.picture !== 'none' ? pose.picture : '');
      if (!node.active || !node.parent) continue;
      const { scale, top, mouth, middle } = this.places;
      const [x, y] = name === 'mark' ? top : name.startsWith('mouth') ? mouth : middle;
      node.parent.x = x + dx;
      node.parent.y = y + dy;
      node.parent.scale = scale;
      put(node, pose);
      if (pose.colour) node.colour = pose.colour;
    }
  }
}

/** Tints all pictures of a figure at once. */
export class Dye {
  private last = '#ffffff';
  constructor(private readonly root: Node) {}

  show(colour = '#ffffff'): void {
    if (colour === this.last) return;
    this.last = colour;
    this.root.walk((node) => {
      node.colour = colour;
    });
  }
}
