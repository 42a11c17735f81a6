// A character drawn by its outlines, which can open its eyes.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Pen, Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { tween } from '../../stage/tween';

/** The outline of each stroke by the character: its points, each told from the one before it. */
export type Outlines = Record<string, string[]>;

function pointsOf(outline: string, unit: number): Point[] {
  let at = { x: 0, y: 0 };
  return outline.split(' ').map((step) => {
    const [x, y] = step.split(',').map(Number);
    at = { x: at.x + x * unit, y: at.y + y * unit };
    return at;
  });
}

export class Character extends Component {
  outlines: Outlines = {};
  /** The side of its square. */
  side = 340;
  ink = '#2b1d18';
  /** How much bolder than written, as a share of the square. */
  bold = 0.012;
  /** All points of the outlines. */
  private points: Point[] = [];

  show(id: string, ink = this.ink): void {
    this.clear();
    const pen = this.node
      .addChild(new Node('strokes'))
      .add(Pen, { fillColour: ink, strokeColour: ink, lineWidth: this.bold * this.side });
    for (const outline of this.outlines[id]) {
      const points = pointsOf(outline, this.side / 1024);
      this.points.push(...points);
      for (const paint of ['fill', 'stroke'] as const) {
        pen.moveTo(points[0].x, points[0].y);
        for (const { x, y } of [...points.slice(1), points[0]]) pen.lineTo(x, y);
        pen[paint]();
      }
    }
  }

  clear(): void {
    this.node.destroyChildren();
    this.points = [];
  }

  /** Eyes sit on top, where they hide no stroke. */
  private get brow(): Point {
    const xs = this.points.map(({ x }) => x);
    const top = Math.max(...this.points.map(({ y }) => y));
    return { x: (Math.min(...xs) + Math.max(...xs)) / 2, y: top + this.side * 0.045 };
  }

  /** Opens its eyes. */
  wake(mood: string): void {
    const eyes = this.node.addChild(new Node('eyes'));
    eyes.add(Sprite, { picture: `eyes:${mood}` });
    eyes.position = this.brow;
    const size = (this.side * 0.42) / (eyes.width || 1);
    eyes.scale = 0;
    tween(eyes).to(0.25, { scale: size }, 'backOut').start();
  }
}
