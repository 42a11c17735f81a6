// All lines of a level. The one in the hand springs after the finger, a solved one swings itself to
// rest, one that was let go slips back.
import { Component } from '../../stage/component';
import { between, distance, type Point } from '../../stage/geometry';
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { type CordLook, drawCord } from './cord';

/**
 * Together with the damping this makes a line overshoot and swing about three times a second
 * before it rests.
 */
const stiffness = 420;
const damping = 9;
const corners = 14;
const returnSeconds = 0.22;

class Cord {
  /**
   * The curve passes through this point halfway. Only it has momentum; the ends are set from
   * outside.
   */
  private readonly belly: Point;
  private readonly speed: Point = { x: 0, y: 0 };
  /**
   * Tied lines that are all calm are not drawn again, so a change to one of them, or to their
   * board, has to reset this.
   */
  isCalm = false;

  constructor(
    readonly from: Point,
    public to: Point,
    readonly colour: string,
    private readonly sag: number,
  ) {
    this.belly = between(from, to, 0.5);
  }

  /** A short line hangs lower than one that is pulled across. */
  private get rest(): Point {
    const { x, y } = between(this.from, this.to, 0.5);
    const length = distance(this.from, this.to);
    // A length of 350 leaves half the sag; from 525 on it stays at a quarter, so no line is ever
    // quite straight at rest.
    return { x, y: y - this.sag * Math.max(0.25, 1 - length / 700) };
  }

  swing(dt: number): void {
    const { belly, speed, rest } = this;
    let motion = 0;
    for (const axis of ['x', 'y'] as const) {
      speed[axis] += (rest[axis] - belly[axis]) * stiffness * dt;
      // The exponential makes the loss of speed over a given time the same at any frame rate.
      speed[axis] *= Math.exp(-damping * dt);
      belly[axis] += speed[axis] * dt;
      motion += Math.abs(speed[axis]) + Math.abs(rest[axis] - belly[axis]);
    }
    // Distance counts as well as speed, since a line stands still for a moment at the far end of
    // each swing.
    this.isCalm = motion < 1;
  }

  get points(): Point[] {
    const { from, to, belly } = this;
    const middle = between(from, to, 0.5);
    // A quadratic curve passes halfway between its control point and the middle of its ends, so
    // the control point lies twice as far out as the belly.
    const pull = { x: 2 * belly.x - middle.x, y: 2 * belly.y - middle.y };
    return Array.from({ length: corners + 1 }, (_, i) => {
      const share = i / corners;
      return between(between(from, pull, share), between(pull, to, share), share);
    });
  }
}

export class Cords extends Component {
  look!: CordLook;
  /** For the line in the hand. */
  DrawingBoard!: Node;
  /** For the solved ones. */
  DrawingBoard1!: Node;
  private held: Cord | null = null;
  private loose: { cord: Cord; end: Point; time: number }[] = [];
  private tied: Cord[] = [];

  private penOf(board: Node): Pen {
    return board.get(Pen) as Pen;
  }

  hold(from: Point, to: Point, colour: string): void {
    // Only the first call makes a line. Later ones just move its end, and their start and colour
    // are ignored until it is let go or tied.
    this.held ??= new Cord(from, to, colour, this.look.sag);
    this.held.to = to;
  }

  letGo(): void {
    const { held } = this;
    // The end is kept apart because the way back is measured from it while the line's own end
    // moves.
    if (held) this.loose.push({ cord: held, end: held.to, time: 0 });
    this.held = null;
  }

  /** Gives the colour of the line: one that was in the hand keeps its own. */
  tie(from: Point, to: Point, colour: string): string {
    const cord = this.held ?? new Cord(from, to, colour, this.look.sag);
    cord.to = to;
    // It may have come to rest in the hand, and a calm line would not get drawn on the board of
    // the solved ones.
    cord.isCalm = false;
    this.held = null;
    this.tied.push(cord);
    return cord.colour;
  }

  /** The first colour of these that no solved line has. */
  free(colours: string[]): string {
    const isFree = (one: string) => this.tied.every(({ colour }) => colour !== one);
    // When all colours are taken, the last one is used again.
    return colours.find(isFree) ?? colours[colours.length - 1];
  }

  /** The line at this end comes off. */
  untie({ x, y }: Point): void {
    // Coordinates must match exactly, so pass the same hook that the line was tied with; either
    // end will do.
    const at = this.tied.findIndex(({ from, to }) =>
      [from, to].some((end) => end.x === x && end.y === y),
    );
    if (at < 0) return;
    const [cord] = this.tied.splice(at, 1);
    this.loose.push({ cord, end: cord.to, time: 0 });
    this.penOf(this.DrawingBoard1).clear();
    // The board has just been wiped, and calm lines would not be drawn on it again.
    for (const other of this.tied) other.isCalm = false;
  }

  untieAll(): void {
    for (const cord of this.tied) this.loose.push({ cord, end: cord.to, time: 0 });
    this.tied = [];
    // With no tied lines left, update returns early and would never wipe the board.
    this.penOf(this.DrawingBoard1).clear();
  }

  override update(dt: number): void {
    this.drawHand(dt);
    // This also holds for an empty list. The board then keeps what was drawn last.
    if (this.tied.every(({ isCalm }) => isCalm)) return;
    const pen = this.penOf(this.DrawingBoard1);
    pen.clear();
    for (const cord of this.tied) {
      if (!cord.isCalm) cord.swing(dt);
      drawCord(pen, this.look, cord.colour, cord.points);
    }
  }

  private drawHand(dt: number): void {
    const pen = this.penOf(this.DrawingBoard);
    if (pen.steps.length > 0) pen.clear();
    for (const one of this.loose) {
      one.time += dt;
      const share = Math.min(1, one.time / returnSeconds);
      // Squaring makes it start slowly: after 0.11 s, half the time, it has gone a quarter of the
      // way.
      one.cord.to = between(one.end, one.cord.from, share * share);
    }
    // Lines that are back at their start drop out before drawing.
    this.loose = this.loose.filter(({ time }) => time < returnSeconds);
    for (const cord of [...this.loose.map((one) => one.cord), ...(this.held ? [this.held] : [])]) {
      cord.swing(dt);
      drawCord(pen, this.look, cord.colour, cord.points);
    }
  }
}
