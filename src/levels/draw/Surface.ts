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
  private open: { stroke: Node; pen: Pen; brush: Brush; colour: string } | null = null;

  private sheet(stroke: Node, colour: string): Pen {
    return stroke.addChild(new Node('ink')).add(Pen, { fillColour: colour });
  }

  begin(point: Point, colour: string, size = 1): void {
    const stroke = this.node.addChild(new Node('stroke'));
    const pen = this.sheet(stroke, colour);
    this.open = { stroke, pen, brush: new Brush(pen, point, size), colour };
  }

  drawTo(point: Point, seconds: number): void {
    const { open } = this;
    if (!open) return;
    if (open.pen.steps.length > wet) open.pen = this.sheet(open.stroke, open.colour);
    open.brush.to(open.pen, point, seconds);
  }

  /** An open stroke goes on in this colour. */
  dip(colour: string): void {
    const { open } = this;
    if (open) Object.assign(open, { colour, pen: this.sheet(open.stroke, colour) });
  }

  /** Whether there was one. */
  finish(atEdge = false): boolean {
    const { open } = this;
    if (!open) return false;
    open.brush.lift(open.pen, atEdge);
    this.strokes.push(open.stroke);
    this.open = null;
    return true;
  }

  /** Takes the last stroke back; without one there is nothing to take. */
  undo(): boolean {
    const last = this.strokes.pop();
    last?.destroy();
    for (const stroke of this.strokes) inOneColour(stroke);
    return last !== undefined;
  }
}

/** What is drawn again has the colour that it ended with. */
function inOneColour({ children }: Node): void {
  const inks = children.flatMap((ink) => ink.get(Pen) ?? []);
  const colour = inks[inks.length - 1].fillColour;
  for (const ink of inks) {
    if (ink.fillColour === colour) continue;
    ink.fillColour = colour;
    for (const step of ink.steps) if ('fill' in step) step.fill = colour;
    ink.page++;
  }
}
