// The board under the finger. A tap puts a stake or takes it back, a slide draws a line of them, and one can
// be carried: from the rack, or from where it stands.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { rest } from '../baseScript/OneFinger';
import { Fence, type Post, planks } from './Fence';
import type { FenceGrid } from './FenceGrid';
import { apart, type Cell } from './search';
import { cellSize, isFine } from './space';
import { isTap, meant, StraightStroke, Stroke, under } from './stroke';
import { woodNode } from './woodNode';

/** Who wants to know what the finger does. */
export interface Drawer {
  drawing(isDrawing: boolean): void;
  stakes(change: 'put' | 'taken' | 'none left'): void;
  /** No stake can stand there. */
  noPlace(cell: Cell): void;
}

interface Finger {
  id: number;
  start: Point;
  /** When it came down. */
  since: number;
  stroke: Pick<Stroke, 'isLine' | 'to'>;
  /** The stake on which it came down. */
  own?: Post;
  /** What it carries, and whether it has got anywhere with it. */
  held?: Node;
  hasCarried?: boolean;
}

export class GameArea extends Component {
  muzhuangNode!: NodeData;
  /** A stake in the hand. */
  heldNode!: NodeData;
  rail = planks;
  grid!: FenceGrid;
  drawer!: Drawer;
  isOpen = true;
  private fence!: Fence;
  private finger: Finger | null = null;
  /** What the last tap or slide has put. */
  private lastLine: object | null = null;

  override start(): void {
    this.fence = new Fence(this.node, this.grid, this.muzhuangNode, this.rail);
    this.feels(this.node, (event) => this.StartDraw(event));
  }

  private feels(node: Node, start: (event: TouchEvent) => void): void {
    node.on('touchstart', start, this);
    node.on('touchmove', (event) => this.MoveDraw(event), this);
    node.on('touchend', (event) => this.EndDraw(event), this);
    node.on('touchcancel', (event) => this.EndDraw(event), this);
  }

  /** Stakes can be carried from there to the board. */
  takesFrom(rack: Node): void {
    this.feels(rack, ({ id, location }) => {
      if (!this.isOpen || this.isBusy) return;
      if (this.grid.curMutouNum === 0) this.drawer.stakes('none left');
      else this.lift(this.begin(id, this.pointOf(location)), location);
    });
  }

  /** A finger is on the board, or carries a stake. */
  get isBusy(): boolean {
    this.givesWay();
    return this.finger !== null;
  }
  /** A thumb that only rests there gives way to the next finger, and what it has put is taken back. */
  private givesWay(): void {
    const { finger } = this;
    if (!finger || finger.hasCarried || finger.stroke.isLine) return;
    if (stage.time - finger.since < rest) return;
    this.finger = null;
    finger.held?.destroy();
    this.take(this.fence.posts.filter(({ line }) => line === finger));
    this.drawer.drawing(false);
  }
  private get isFine(): boolean {
    return isFine(this.grid.ceilxy);
  }

  /** In cells from the lower left corner. */
  private pointOf(location: Point): Point {
    const { x, y } = this.node.fromWorld(location);
    const { ceilxy } = this.grid;
    const cell = cellSize(ceilxy);
    return { x: x / cell + ceilxy.x / 2, y: y / cell + ceilxy.y / 2 };
  }

  private begin(id: number, start: Point): Finger {
    const stroke = this.isFine ? new StraightStroke(start) : new Stroke(start);
    this.finger = { id, start, since: stage.time, stroke };
    this.drawer.drawing(true);
    return this.finger;
  }

  private StartDraw({ id, location }: TouchEvent): void {
    if (!this.isOpen || this.isBusy) return;
    const point = this.pointOf(location);
    const finger = this.begin(id, point);
    finger.own = this.postAt(point);
    if (!finger.own) this.pointWood(point, finger);
  }

  private postAt(point: Point): Post | undefined {
    const cell = under(point);
    const far = (post: Post) => apart(post.cell, cell);
    const own = this.fence.posts
      .filter((post) => post.line && far(post) <= (this.isFine ? 1.5 : 0))
      .sort((a, b) => far(a) - far(b))[0];
    return own && this.isBeyond(own, point) ? undefined : own;
  }
  /** Past the end of a fence there is room for one more stake: who taps there does not mean the fence. */
  private isBeyond(own: Post, point: Point): boolean {
    const [first, last] = this.endsOf(own.line);
    if (own !== first && own !== last) return false;
    const { cell } = own;
    const other = (own === first ? last : first).cell;
    const [dx, dy] = [cell.x - other.x, cell.y - other.y];
    const past = dx * (point.x - cell.x - 0.5) + dy * (point.y - cell.y - 0.5);
    return past > 0.7 * Math.hypot(dx, dy);
  }
  private endsOf(line: object | null): [first: Post, last: Post] {
    const posts = this.fence.posts.filter((post) => post.line === line);
    return [posts[0], posts[posts.length - 1]];
  }
  /** A slide from an end of what was drawn last goes on with it, as long as there are stakes. */
  private goesOn(own: Post): boolean {
    return (
      this.grid.curMutouNum > 0 && own.line === this.lastLine && this.endsOf(own.line).includes(own)
    );
  }

  private pointWood(point: Point, line: object): void {
    const cell = meant(point, (one) => this.grid.canTakeStake(one));
    if (!cell) this.drawer.noPlace(under(point));
    else if (this.grid.curMutouNum === 0) this.drawer.stakes('none left');
    else this.put(cell, line);
  }

  private MoveDraw({ id, touch }: TouchEvent): void {
    const { finger } = this;
    if (!this.isOpen || finger?.id !== id) return;
    const { location } = touch;
    const { own } = finger;
    const draws = finger.stroke.isLine || !own || this.isFine || this.goesOn(own);
    const isSlide = !isTap(finger.start, this.pointOf(location));
    if (!draws && !finger.held && isSlide) {
      this.take([own]);
      this.lift(finger, location);
    }
    if (finger.held) {
      finger.held.position = this.node.fromWorld(location);
      finger.hasCarried ||= isSlide;
    } else if (draws) {
      for (const place of [...touch.way, location]) {
        for (const cell of finger.stroke.to(this.pointOf(place))) this.put(cell, finger);
      }
    }
  }

  private lift(finger: Finger, location: Point): void {
    finger.held = this.node.addChild(instantiate(this.heldNode));
    finger.held.position = this.node.fromWorld(location);
  }

  private EndDraw({ id, location }: TouchEvent): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    const { own, held, stroke } = finger;
    held?.destroy();
    if (!this.isOpen) return;
    if (held) this.lastLine = null;
    else if (!own || stroke.isLine) this.lastLine = finger;
    if (held) this.drop(this.pointOf(location), finger);
    else if (own && !stroke.isLine && !own.node.get(woodNode)?.isFresh) {
      const isAlso = (post: Post) => this.isFine && post.line === own.line;
      this.take(this.fence.posts.filter((post) => post === own || isAlso(post)));
    }
    this.drawer.drawing(false);
  }

  /** Beside the board it is back in the rack; where none can stand, it is back where it was. */
  private drop(point: Point, finger: Finger): void {
    if (!this.grid.isOnBoard(under(point))) return;
    const cell = meant(point, (one) => this.grid.canTakeStake(one)) ?? finger.own?.cell;
    if (cell) this.put(cell, finger);
    else this.drawer.noPlace(under(point));
  }

  private put(cell: Cell, line: object): void {
    if (!this.grid.createrWoodNode(cell)) return;
    this.fence.show(cell, line);
    this.drawer.stakes('put');
  }

  private take(posts: Post[]): void {
    if (posts.length === 0) return;
    for (const { cell } of posts) this.grid.takeBack(cell);
    this.fence.hide(posts);
    this.drawer.stakes('taken');
  }

  onResetBtn(): void {
    this.take(this.fence.posts.filter(({ line }) => line));
  }

  /** Each stake gets a knock, one after the other. */
  woodOkAniAll(): void {
    for (const [i, { node }] of this.fence.posts.entries()) node.get(woodNode)?.playAni(0.05 * i);
  }
}
