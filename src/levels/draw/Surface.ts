// Takes the ink of one step. Each stroke is a node of its own, so that the last one can be taken back
// and the view redraws only what is still wet.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Pen } from '../../stage/looks';
import { Node } from '../../stage/node';
import { Brush } from './brush';

/** So much ink of a long stroke dries at once. */
const wet = 160;

export class Surface extends Component {
  /** Finished strokes, the oldest first. */
  readonly strokes: Node[] = [];
  /** Of these, how many are more than a dot. */
  get lines(): number {
    return this.strokes.filter(({ name }) => name === 'line').length;
  }
  private open: { stroke: Node; pen: Pen; brush: Brush; colour: string } | null = null;

  private sheet(stroke: Node, colour: string): Pen {
    return stroke.addChild(new Node('ink')).add(Pen, { fillColour: colour });
  }

  begin(point: Point, colour: string, size = 1): void {
    const stroke = this.node.addChild(new Node('dot'));
    const pen = this.sheet(stroke, colour);
    this.open = { stroke, pen, brush: new Brush(pen, point, size), colour };
  }

  drawTo(point: Point, seconds: number): void {
    const { open } = this;
    if (!open) return;
    open.stroke.name = 'line';
    if (open.pen.steps.length > wet) open.pen = this.sheet(open.stroke, open.colour);
    open.brush.to(open.pen, point, seconds);
  }

  /** Whether there was one. */
  finish(atEdge = false): boolean {
    const { open } = this;
    if (!open) return false;
    if (open.stroke.name === 'dot') open.brush.drop(open.pen);
    else open.brush.lift(open.pen, atEdge);
    this.strokes.push(open.stroke);
    this.open = null;
    return true;
  }

  /** Takes the last stroke back; without one there is nothing to take. */
  undo(): boolean {
    const last = this.strokes.pop();
    last?.destroy();
    return last !== undefined;
  }
}
