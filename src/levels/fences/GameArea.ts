// The board under the finger: a tap puts a stake or takes it back, a slide draws a line of them.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import type { TouchEvent } from '../../stage/touch';
import { type FenceGrid, PowerType } from './FenceGrid';
import { apart, type Cell } from './search';
import { cellSize, centreOf, isFine } from './space';
import { meant, StraightStroke, Stroke, under } from './stroke';
import { woodNode } from './woodNode';

/** Who wants to know what the finger does. */
export interface Drawer {
  drawing(isDrawing: boolean): void;
  stakes(change: 'put' | 'taken' | 'none left'): void;
  /** No stake can stand there. */
  noPlace(cell: Cell): void;
}

/** A line from stake to stake, painted over itself from the widest to the thinnest. */
export type Rail = { colour: string; width: number }[];

export const planks: Rail = [
  { colour: '#5f3517', width: 17 },
  { colour: '#b87a44', width: 11 },
  { colour: '#dca566', width: 4 },
];

interface Finger {
  id: number;
  stroke: Pick<Stroke, 'isLine' | 'to'>;
  /** The stake on which it came down. */
  own?: Post;
}
interface Post {
  cell: Cell;
  node: Node;
  /** What was drawn in one go; nothing drew those that stand from the start. */
  line: Finger | null;
}

export class GameArea extends Component {
  muzhuangNode!: NodeData;
  rail = planks;
  grid!: FenceGrid;
  drawer!: Drawer;
  isOpen = true;
  private finger: Finger | null = null;
  private posts: Post[] = [];

  override start(): void {
    for (const cell of this.grid.woodUnitArr) this.show(cell, null);
    this.node.on('touchstart', (event) => this.StartDraw(event), this);
    this.node.on('touchmove', (event) => this.MoveDraw(event), this);
    this.node.on('touchend', (event) => this.EndDraw(event), this);
    this.node.on('touchcancel', (event) => this.EndDraw(event), this);
  }

  /** Of stakes and planks, for one on a cell of 80. */
  private get thickness(): number {
    return Math.max(0.5, cellSize(this.grid.ceilxy) / 80);
  }

  /** In cells from the lower left corner. */
  private pointOf(location: Point): Point {
    const { x, y } = this.node.fromWorld(location);
    const { ceilxy } = this.grid;
    const cell = cellSize(ceilxy);
    return { x: x / cell + ceilxy.x / 2, y: y / cell + ceilxy.y / 2 };
  }

  private StartDraw({ id, location }: TouchEvent): void {
    if (!this.isOpen || this.finger) return;
    const point = this.pointOf(location);
    const stroke = isFine(this.grid.ceilxy) ? new StraightStroke(point) : new Stroke(point);
    this.finger = { id, stroke, own: this.postAt(point) };
    this.drawer.drawing(true);
    if (!this.finger.own) this.pointWood(point, this.finger);
  }

  private postAt(point: Point): Post | undefined {
    const cell = under(point);
    const reach = isFine(this.grid.ceilxy) ? 1.5 : 0;
    const far = (post: Post) => apart(post.cell, cell);
    return this.posts
      .filter((post) => post.line && far(post) <= reach)
      .sort((a, b) => far(a) - far(b))[0];
  }

  private pointWood(point: Point, line: Finger): void {
    const cell = meant(point, (one) => this.grid.canTakeStake(one));
    if (!cell) this.drawer.noPlace(under(point));
    else if (this.grid.curMutouNum === 0) this.drawer.stakes('none left');
    else this.put(cell, line);
  }

  private MoveDraw({ id, touch }: TouchEvent): void {
    const { finger } = this;
    if (!this.isOpen || finger?.id !== id) return;
    for (const location of [...touch.way, touch.location]) {
      for (const cell of finger.stroke.to(this.pointOf(location))) this.put(cell, finger);
    }
  }

  private EndDraw({ id }: TouchEvent): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    if (!this.isOpen) return;
    const { own, stroke } = finger;
    if (own && !stroke.isLine && !own.node.get(woodNode)?.isFresh) {
      const isWhole = isFine(this.grid.ceilxy);
      this.take(this.posts.filter((post) => post === own || (isWhole && post.line === own.line)));
    }
    this.drawer.drawing(false);
  }

  private put(cell: Cell, line: Finger): void {
    if (!this.grid.createrWoodNode(cell)) return;
    this.show(cell, line);
    this.drawer.stakes('put');
  }

  private show(cell: Cell, line: Finger | null): void {
    const node = instantiate(this.muzhuangNode);
    const size = cellSize(this.grid.ceilxy);
    const { x, y } = centreOf(this.grid.ceilxy, cell);
    Object.assign(node, { x, y: y - size * 0.36, scale: this.thickness });
    node.zIndex = Math.round(1000 - node.y);
    this.node.addChild(node);
    this.posts.push({ cell, node, line });
    this.scheduleOnce(() => this.drawRails(), 0.24);
  }

  private take(posts: Post[]): void {
    if (posts.length === 0) return;
    this.posts = this.posts.filter((post) => !posts.includes(post));
    for (const { cell, node } of posts) {
      this.grid.takeBack(cell);
      node.get(woodNode)?.leave();
    }
    this.drawRails();
    this.drawer.stakes('taken');
  }

  onResetBtn(): void {
    this.take(this.posts.filter(({ line }) => line));
  }

  /** Each stake gets a knock, one after the other. */
  woodOkAniAll(): void {
    for (const [i, { node }] of this.posts.entries()) node.get(woodNode)?.playAni(0.05 * i);
  }

  // ---- planks from stake to stake, and to whatever else bars the way

  /** They belong to the stake in front, so that who stands behind a fence is seen behind it. */
  private drawRails(): void {
    const length = cellSize(this.grid.ceilxy) / this.thickness;
    for (const { cell, node } of this.posts) {
      const pen = node.child('rails').get(Pen);
      if (!pen) continue;
      pen.clear();
      for (const height of [16, 39]) {
        for (const { colour, width } of this.rail) {
          Object.assign(pen, { strokeColour: colour, lineWidth: width });
          for (const [dx, dy] of this.held(cell)) {
            pen.moveTo(0, height);
            pen.lineTo(dx * length, height + dy * length);
          }
          pen.stroke();
        }
      }
    }
  }

  /** Where its planks lead to: a whole cell to the next stake, half a one to the bank and to the edge. */
  private held({ x, y }: Cell): [number, number][] {
    const at = (dx: number, dy: number) => this.grid.groundAt({ x: x + dx, y: y + dy });
    const bars = (kind?: PowerType) =>
      kind === undefined || kind === PowerType.RIVER || kind === PowerType.WOOD;
    const found: [number, number][] = [];
    for (const dx of [-1, 0, 1]) {
      for (const dy of [-1, 0, 1]) {
        if ((dx === 0 && dy === 0) || !bars(at(dx, dy))) continue;
        // Aslant only where nothing else closes the corner.
        if (dx !== 0 && dy !== 0 && (bars(at(dx, 0)) || bars(at(0, dy)))) continue;
        const kind = at(dx, dy);
        const isStake = kind === PowerType.WOOD;
        // Two stakes share one, from the lower one or the left one.
        if (isStake && (dy < 0 || (dy === 0 && dx < 0))) continue;
        const length = isStake ? 1 : kind ? 0.6 : 0.46;
        found.push([dx * length, dy * length]);
      }
    }
    return found;
  }
}
