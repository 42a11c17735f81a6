// One character of a grid: which phrase it belongs to, where it lies, and how it moves.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Area, Label, Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { at, hidden, node, prefab, size, use } from '../../stage/scene';
import { type Tween, tween } from '../../stage/tween';
import { text } from '../../stage/words';

/** From the middle of one cell to that of the next. */
export const pitch = 75;
const letterSize = 50;

/** At rest, under the finger, and in a miss. */
export type Frames = [resting: string, lit: string, missed: string];

export class gridCell extends Component {
  /** The phrase, "a0" being the first, and how many cells it has. */
  indexNum = '';
  type = 0;
  /** Which of them it is, in reading order. */
  order = 0;
  posx = 0;
  /** From the bottom. */
  posy = 0;
  /** Where it lies, or is about to lie. */
  place: Point = { x: 0, y: 0 };
  isSelect = false;
  di: Frames = ['', '', ''];

  private look(frame: 0 | 1 | 2): void {
    const face = this.node.child('bg').get(Sprite);
    if (face) face.picture = this.di[frame];
  }

  write(words: string): void {
    const label = this.node.child('label').get(Label);
    if (!label) return;
    // Latin words share one cell.
    label.size = Math.min(letterSize, (letterSize * 63) / label.lineWidth(words, letterSize));
    label.text = words;
    // They have no room to the sides, but above and below.
    label.node.scaleY = Math.min(1.7, letterSize / label.size);
  }

  /** Pops up, the upper left corner of the grid first. */
  appear(highest: number): void {
    const { node } = this;
    node.scale = 0;
    tween(node)
      .wait((this.posx + highest - this.posy) * 0.025)
      .to(0.2, { scale: 1 }, 'backOut')
      .start();
  }

  touches({ posx, posy }: gridCell): boolean {
    return Math.abs(this.posx - posx) + Math.abs(this.posy - posy) === 1;
  }

  /** Is taken, and joined to the cell before it. */
  join(before: gridCell | undefined): void {
    const { node } = this;
    this.isSelect = true;
    this.look(1);
    this.stir();
    node.zIndex = (before?.node.zIndex ?? 0) + 1;
    if (before && this.touches(before)) {
      const link = node.child('link');
      const [dx, dy] = [before.posx - this.posx, before.posy - this.posy];
      Object.assign(link, { active: true, x: dx * 38, y: dy * 38 });
      Object.assign(link, { width: dx ? 18 : 38, height: dy ? 18 : 38 });
    }
  }

  /** Feels a finger. */
  stir(): void {
    tween(this.node).to(0.06, { scale: 1.14 }).to(0.12, { scale: 1 }, 'quadOut').start();
  }

  rest(): void {
    this.part();
    this.look(0);
    this.node.zIndex = 0;
  }

  private part(): void {
    this.isSelect = false;
    this.node.child('link').active = false;
  }

  /** Twice, in a second. */
  private blink(): Tween<Node> {
    const quarter = 0.25;
    return tween(this.node)
      .set({ opacity: 0 })
      .wait(quarter)
      .set({ opacity: 255 })
      .wait(quarter)
      .repeat(2);
  }

  /** Shows that it was wrong, and is as before. */
  refuse(): void {
    this.part();
    this.look(2);
    this.blink()
      .call(() => this.isSelect || this.rest())
      .start();
  }

  /** Was right; whoever found it takes it away. */
  leave(): void {
    this.isSelect = true;
    this.look(1);
    this.blink().start();
  }

  /** Drops to a lower row, however far, and settles with a little jolt. */
  fallTo(row: number): void {
    const depth = (this.posy - row) * pitch;
    this.posy = row;
    this.place = { x: this.place.x, y: this.place.y - depth };
    tween(this.node).by(0.3, { y: -depth }).by(0.1, { y: 4 }).by(0.2, { y: -4 }).start();
  }
}

export const cellItem = prefab(
  'item',
  size(70, 70),
  gridCell,
  node('bg', at(0, -3), use(Sprite)),
  node('link', hidden, use(Area), (link) => {
    link.colour = '#ffcb3f';
  }),
  node('label', at(0, 1), text('', letterSize, { ink: '#5b2d10' })),
);
