// A character whose strokes are nodes of their own, so that it can turn into another one.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Pen, Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import { type Span, spanOf } from './span';

/** The outline of each stroke by the character: its points, each told from the one before it. */
export type Outlines = Record<string, string[]>;

/** Thinner strokes count as so wide, or a thin one would become another by being blown up. */
const thinnest = 36;
const seconds = 0.5;

function boxOf(points: Point[]): Span {
  const span = spanOf(points);
  return {
    ...span,
    width: Math.max(thinnest, span.width),
    height: Math.max(thinnest, span.height),
  };
}

function pointsOf(outline: string, unit: number): Point[] {
  let at = { x: 0, y: 0 };
  return outline.split(' ').map((step) => {
    const [x, y] = step.split(',').map(Number);
    at = { x: at.x + x * unit, y: at.y + y * unit };
    return at;
  });
}

interface Stroke {
  node: Node;
  box: Span;
}

export class Character extends Component {
  outlines: Outlines = {};
  /** The side of its square. */
  side = 340;
  ink = '#2b1d18';
  /** How much bolder than written, as a share of the square. */
  bold = 0.012;
  id = '';
  private strokes: Stroke[] = [];

  show(id: string, ink = this.ink, bold = this.bold): void {
    for (const { node } of this.strokes) node.destroy();
    this.id = id;
    this.strokes = this.outlines[id].map((outline, i) => this.stroke(outline, i, ink, bold));
  }

  clear(): void {
    for (const { node } of this.strokes) node.destroy();
    this.strokes = [];
    this.id = '';
  }

  private stroke(outline: string, i: number, ink: string, bold: number): Stroke {
    const points = pointsOf(outline, this.side / 1024);
    const node = this.node.addChild(new Node('stroke'), i);
    const pen = node.add(Pen, { fillColour: ink, strokeColour: ink, lineWidth: bold * this.side });
    for (const paint of ['fill', 'stroke'] as const) {
      pen.moveTo(points[0].x, points[0].y);
      for (const { x, y } of [...points.slice(1), points[0]]) pen.lineTo(x, y);
      pen[paint]();
    }
    return { node, box: boxOf(points) };
  }

  /** All strokes glide to their new places. The new one grows out of what was written. */
  async become(id: string, added: number | undefined, written: Point[]): Promise<void> {
    const old = this.strokes.map(({ box }) => box);
    this.show(id);
    const from = (i: number): Span | undefined => {
      if (added === undefined) return undefined;
      return i === added ? boxOf(written) : old[i < added ? i : i - 1];
    };
    const moves = this.strokes.map(({ node, box }, i) => {
      const start = from(i);
      if (start) {
        const [scaleX, scaleY] = [start.width / box.width, start.height / box.height];
        Object.assign(node, { scaleX, scaleY });
        node.position = { x: start.x - box.x * scaleX, y: start.y - box.y * scaleY };
      }
      if (!start || i === added) {
        node.opacity = 0;
        // Before the ink below it has gone.
        tween(node).to(0.15, { opacity: 255 }).start();
      }
      const rest = { x: 0, y: 0, scaleX: 1, scaleY: 1 };
      return tween(node).to(seconds, rest, 'quadInOut').play();
    });
    await Promise.all(moves);
  }

  /** Eyes sit on top, where they hide no stroke. */
  private get brow(): Point {
    const boxes = this.strokes.map(({ box }) => box);
    const left = Math.min(...boxes.map(({ x, width }) => x - width / 2));
    const right = Math.max(...boxes.map(({ x, width }) => x + width / 2));
    const top = Math.max(...boxes.map(({ y, height }) => y + height / 2));
    return { x: (left + right) / 2, y: top + this.side * 0.045 };
  }

  /** Opens its eyes. */
  wake(mood: string): void {
    const eyes = this.node.find('eyes') ?? this.node.addChild(new Node('eyes'));
    const look = eyes.get(Sprite) ?? eyes.add(Sprite);
    look.picture = `eyes:${mood}`;
    eyes.position = this.brow;
    eyes.active = true;
    const size = (this.side * 0.42) / (eyes.width || 1);
    eyes.scale = 0;
    tween(eyes).to(0.25, { scale: size }, 'backOut').start();
  }
}
