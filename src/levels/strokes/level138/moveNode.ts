import { Drag } from '../../../Game/Base/Drag';
import { boxContains, clamp, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { type TouchEvent, touchKinds } from '../../../stage/touch';
import { touched, type Way } from '../fingers';
import { level138 } from './level138';

export const inks = { rests: '#000000', picked: '#d47c0c' };

/** The sheet on which the strokes lie. Who picks another one sends the last one home. */
export class moveNode extends Drag {
  /** Where the strokes of each character run. */
  ways: Way[][] = [];
  /** From the finger to the middle of the stroke. */
  private grip = { x: 0, y: 0 };
  /** The stroke that the latest finger came down on. */
  private met?: Node;

  private get level(): level138 {
    return this.node.getAbove(level138) as level138;
  }

  override start(): void {
    this.node.on('touchstart', ({ location }) => {
      this.met = this.strokeAt(this.node.fromWorld(location));
    });
    super.start();
    // A stroke that hangs over the edge is felt there too.
    this.node.touchMargin = this.node.width / 2;
    // What lies on the sheet neither ripples nor stirs.
    for (const kind of touchKinds) {
      this.node.on(kind, (event) => {
        const isOnIt = boxContains(this.node.ownBox, event.location) || this.level.currentMoveNode;
        if (isOnIt || kind !== 'touchstart') event.stopPropagation();
      });
    }
  }

  private strokeAt(point: Point): Node | undefined {
    const { level } = this;
    const strokes = level.strokes.children;
    const ways = this.ways[level.currentLevelNum - 1].map((way, i) =>
      way.map(({ x, y }) => ({ x: x + strokes[i].x, y: y + strokes[i].y })),
    );
    return strokes[touched(ways, point) ?? -1];
  }

  /** A finger that meets no stroke keeps no other from one, and takes none out of its hand. */
  protected override takesTouch(): boolean {
    return !this.level.isPlaySound && this.met !== undefined;
  }
  protected override get keepsFinger(): boolean {
    return !this.takesTouch();
  }
  /** What it came down on while nothing could be done is gone when the next character stands there. */
  protected override readonly lateTravel = Number.POSITIVE_INFINITY;

  override moveComponentStart({ location }: TouchEvent): void {
    const { level, met: stroke } = this;
    if (!stroke) return;
    const point = this.node.fromWorld(location);
    level.sound('mainSound/clickWord');
    if (level.oldMoveNode && stroke !== level.oldMoveNode) {
      Object.assign(level.oldMoveNode, { x: 0, y: 0, zIndex: 0, colour: inks.rests });
    }
    Object.assign(stroke, { zIndex: 1, colour: inks.picked });
    level.currentMoveNode = stroke;
    level.oldMoveNode = stroke;
    this.grip = { x: stroke.x - point.x, y: stroke.y - point.y };
  }

  override moveComponent({ location }: TouchEvent): void {
    const { isPlaySound, currentMoveNode } = this.level;
    if (isPlaySound || !currentMoveNode) return;
    // It stays in reach.
    const { x, y } = this.node.fromWorld(location);
    const { width, height } = this.node;
    currentMoveNode.position = {
      x: clamp(x, -width / 2, width / 2) + this.grip.x,
      y: clamp(y, -height / 2, height / 2) + this.grip.y,
    };
  }

  override moveComponentEnd(): void {
    this.level.currentMoveNode = null;
  }
  override moveComponentGone(): void {
    this.moveComponentEnd();
  }
}
