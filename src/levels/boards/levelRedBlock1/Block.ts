import { Component } from '../../../stage/component';
import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { type Tween, tween, tweens } from '../../../stage/tween';
import { type BlockInfo, DIRECTION_TYPE, ItemType, type Placed } from './board';

export const cellSize = 100;
const bumpPause = 0.15;
/** So far from its middle the light is beside a block of three. */
export const sweep = 230;

/** One wooden block; its node stands in the middle of its anchor cell. */
export class Block extends Component implements Placed {
  info!: BlockInfo;
  X = 0;
  Y = 0;
  /** Belongs to a complete phrase and leaves. */
  wasDestroy = false;
  /** Stands at the end of its way, and that was heard. */
  private wasBumped = true;
  private quiet = 0;
  private way: Tween<Node> | undefined;

  get isFlat(): boolean {
    return this.info.direction === DIRECTION_TYPE.HORIZONTAL;
  }
  get IsTaret(): boolean {
    return this.info.type === ItemType.Target;
  }
  /** Where it stands on its way, in cells. */
  get along(): number {
    const { x, y } = this.node;
    return (this.isFlat ? x : y) / cellSize - 0.5;
  }
  private placeAt(along: number): Partial<Point> {
    const place = (along + 0.5) * cellSize;
    return this.isFlat ? { x: place } : { y: place };
  }

  override onLoad(): void {
    const { X, Y } = this.info;
    Object.assign(this, { X, Y });
    this.node.position = { x: (X + 0.5) * cellSize, y: (Y + 0.5) * cellSize };
  }

  override update(dt: number): void {
    this.quiet -= dt;
  }

  /** Follows the finger, within its limits; true when it bumps into one. */
  Move(by: number, [least, most]: [number, number]): boolean {
    const along = Math.max(least, Math.min(most, this.along + by / cellSize));
    Object.assign(this.node, this.placeAt(along));
    const isAtEnd = along === least || along === most;
    const bumps = isAtEnd && !this.wasBumped;
    this.wasBumped = isAtEnd;
    return bumps && this.isHeard();
  }

  /** Bumps that follow each other closely are one. */
  isHeard(): boolean {
    if (this.quiet > 0) return false;
    this.quiet = bumpPause;
    return true;
  }

  slide(to: number, speed: number): Promise<void> {
    this.stop();
    const seconds = (Math.abs(to - this.along) * cellSize) / speed;
    this.way = tween(this.node).to(seconds, this.placeAt(to));
    return this.way.play();
  }
  /** Caught on its way, it stays under the finger. */
  stop(): void {
    this.way?.stop();
  }

  /** A light passes over it, and it is gone. */
  async playBulingAn(): Promise<void> {
    this.wasDestroy = true;
    const { node } = this;
    node.zIndex = 1;
    node.child('shine').active = true;
    const end = this.isFlat ? { x: sweep } : { y: -sweep };
    await tween(node.child('shine/light')).to(1, end).play();
    node.destroy();
  }

  /** Cannot go anywhere. */
  shake(): void {
    if (tweens.of(this.node).length > 0) return;
    tween(this.node)
      .to(0.05, { angle: 3 })
      .to(0.08, { angle: -3 })
      .to(0.08, { angle: 2 })
      .to(0.05, { angle: 0 })
      .start();
  }
}
