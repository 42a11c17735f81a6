// Where a node is: its place in its parent's space and in the world.
import {
  apply,
  boxContains,
  boxOf,
  corners,
  type Matrix,
  multiply,
  type Point,
  type Rect,
  unapply,
} from './geometry';

export abstract class Place {
  abstract parent: Place | null;
  abstract readonly children: readonly Place[];
  abstract active: boolean;

  x = 0;
  y = 0;
  /** Degrees, counter-clockwise. */
  angle = 0;
  /** Degrees by which it leans to the right over its foot. */
  lean = 0;
  scaleX = 1;
  scaleY = 1;
  width = 0;
  height = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  /**
   * A thumb needs more room than a small picture has: the least size that takes touches, in units of
   * the screen, however small the node is shown.
   */
  touchSize = 0;
  /** More room on each side, for what shrinks under the finger. */
  touchMargin = 0;

  /** Both scales at once. */
  get scale(): number {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }

  get matrix(): Matrix {
    const turn = (this.angle * Math.PI) / 180;
    const [sin, cos] = turn ? [Math.sin(turn), Math.cos(turn)] : [0, 1];
    const upright = turn - (this.lean * Math.PI) / 180;
    return {
      a: cos * this.scaleX,
      b: sin * this.scaleX,
      c: -(upright === turn ? sin : Math.sin(upright)) * this.scaleY,
      d: (upright === turn ? cos : Math.cos(upright)) * this.scaleY,
      tx: this.x,
      ty: this.y,
    };
  }

  get worldMatrix(): Matrix {
    return this.parent ? multiply(this.parent.worldMatrix, this.matrix) : this.matrix;
  }

  /** From the node's space, measured from its anchor, to the world. */
  toWorld(point: Point): Point {
    return apply(this.worldMatrix, point);
  }

  fromWorld(point: Point): Point {
    return unapply(this.worldMatrix, point);
  }

  get worldPosition(): Point {
    return this.parent ? this.parent.toWorld(this.position) : this.position;
  }
  set worldPosition(place: Point) {
    this.position = this.parent ? this.parent.fromWorld(place) : place;
  }

  /** The node's own rectangle in its own space. */
  get rect(): Rect {
    const { width, height } = this;
    return { x: -this.anchorX * width, y: -this.anchorY * height, width, height };
  }

  /** The node's own rectangle in the world. */
  get ownBox(): Rect {
    const matrix = this.worldMatrix;
    return boxOf(corners(this.rect).map((corner) => apply(matrix, corner)));
  }

  /** The node and its active children in the world; it also answers for an inactive node. */
  get worldBox(): Rect {
    const boxes = this.children.filter((child) => child.active).map((child) => child.worldBox);
    if (this.width || this.height || boxes.length === 0) boxes.push(this.ownBox);
    return boxOf(boxes.flatMap(corners));
  }

  /** What is seen of it in the world: its own rectangle, or that of what it holds. */
  get seenBox(): Rect {
    return this.width && this.height ? this.ownBox : this.worldBox;
  }

  /** Whether a touch at this point of the world is on the node. */
  hit(point: Point): boolean {
    const matrix = this.worldMatrix;
    if (matrix.a * matrix.d === matrix.b * matrix.c) return false;
    const { x, y, width, height } = this.rect;
    const { touchSize, touchMargin } = this;
    const more = (length: number, scale: number) =>
      Math.max(0, (touchSize / scale - length) / 2) + touchMargin;
    const left = more(width, Math.hypot(matrix.a, matrix.b));
    const below = more(height, Math.hypot(matrix.c, matrix.d));
    const area = { x: x - left, y: y - below, width: width + 2 * left, height: height + 2 * below };
    return boxContains(area, unapply(matrix, point));
  }
}
