// A row of letters that makes room wherever something is held over it.
import { Component } from '../../../stage/component';
import { boxDistance, type Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { tween, tweens } from '../../../stage/tween';
import { type Letters, layOut, nearest } from './spots';

/** So far outside its board a thing still counts as held over the row. */
const beside = 60;
/** So much nearer another gap must be before it opens in place of the last one. */
const calm = 10;

export class GapRow extends Component {
  /** Lies under the letters. */
  board!: Node;
  pitch = 90;
  step = 110;
  /** The gap that is open for what is held. */
  opened = 0;
  private lines: number[] = [];
  /** The width of what lies in a gap. */
  private readonly filled = new Map<number, number>();
  private room = 0;

  /** A "/" begins a new line. */
  write(row: string): void {
    this.lines = row.split('/').map(({ length }) => length);
    const letters = row.replaceAll('/', '');
    for (const [i, node] of this.node.children.entries()) {
      node.active = i < letters.length;
      const label = node.get(Label);
      if (label) label.text = letters[i] ?? '';
    }
    this.filled.clear();
    this.opened = 0;
    const places = this.layOut(false).letters;
    for (const [i, place] of places.entries()) Object.assign(this.node.children[i], place);
  }

  private layOut(isOpen: boolean) {
    const letters: Letters = { lines: this.lines, pitch: this.pitch, step: this.step };
    return layOut(letters, (gap) =>
      isOpen && gap === this.opened ? this.room : (this.filled.get(gap) ?? 0),
    );
  }

  /** The gap under a point of the screen; 0 when it is off the row, or further beyond the end of a line. */
  gapAt(place: Point, beyond = Number.POSITIVE_INFINITY): number {
    if (boxDistance(this.board.worldBox, place) > beside) return 0;
    const { spots } = this.layOut(false);
    const point = this.node.fromWorld(place);
    const best = nearest(spots, point);
    if (Math.abs(best.x - point.x) > beyond) return 0;
    const last = spots.find(({ gap, y }) => gap === this.opened && y === best.y);
    const isCalm = last && Math.abs(last.x - point.x) - Math.abs(best.x - point.x) < calm;
    return isCalm ? last.gap : best.gap;
  }

  /** Where a thing in this gap stands, in the space around the row. */
  placeOf(gap: number): Point {
    const { x, y } = this.layOut(true).spots.find((spot) => spot.gap === gap) ?? { x: 0, y: 0 };
    return { x: x + this.node.x, y: y + this.node.y };
  }

  /** Makes room for something so wide; gap 0 closes the row. */
  open(gap: number, room = 0): void {
    this.opened = gap;
    this.room = room;
    this.spread();
  }
  fill(gap: number, width: number): void {
    this.filled.set(gap, width);
    this.open(0);
  }
  empty(gap: number): void {
    this.filled.delete(gap);
    this.open(0);
  }

  private spread(): void {
    for (const [i, place] of this.layOut(true).letters.entries()) {
      const letter = this.node.children[i];
      tweens.stop(letter);
      tween(letter).to(0.15, place, 'quadOut').start();
    }
  }
}
