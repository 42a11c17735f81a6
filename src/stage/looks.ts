// What nodes look like: pictures, texts, boards, lines and masks, as data. The view draws them.
import { Component } from './component';
import { pictures } from './pictures';
import { balanceLines, breakLines, type Family, widthOf } from './text';
import { maskers } from './touch-router';

/** A node has at most one look. */
export abstract class Look extends Component {}

/** Part of a picture: from a start, a share of the whole, growing in a direction. */
export type Fill = 'none' | 'right' | 'left' | 'up' | 'down' | 'round';

export class Sprite extends Look {
  private shown = '';
  private zoomed = 1;
  private atPlace = false;
  fill: Fill = 'none';
  /** Where a filled picture begins and how much of it shows, from 0 to 1. */
  fillStart = 0;
  fillRange = 1;
  /** It goes on to the edges of the screen; "aside" only to the left and right. */
  endless: boolean | 'aside' = false;

  /** The name of the picture; the node takes its size. */
  get picture(): string {
    return this.shown;
  }
  set picture(name: string) {
    this.shown = name;
    this.fit();
  }
  /** Design units for a unit of the drawing. */
  get zoom(): number {
    return this.zoomed;
  }
  set zoom(zoom: number) {
    this.zoomed = zoom;
    this.fit();
  }
  /** Drawn around the zero point of its drawing, as parts of a figure or of a character are. */
  get placed(): boolean {
    return this.atPlace;
  }
  set placed(placed: boolean) {
    this.atPlace = placed;
    this.fit();
  }

  private fit(): void {
    if (!this.shown || !this.node) return;
    const { width, height, x = 0, y = 0 } = pictures.info(this.shown);
    this.node.width = width * this.zoomed;
    this.node.height = height * this.zoomed;
    if (!this.atPlace) return;
    this.node.anchorX = 0.5 - x / width;
    this.node.anchorY = 0.5 - y / height;
  }
}

/** A text. The node has the size of the text unless `width` or `height` is given. */
export class Label extends Look {
  private written = '';
  family: Family = 'title';
  size = 36;
  ink = '#6b3a16';
  /** A line around the letters, for bright titles. */
  outline = '';
  align: 'left' | 'centre' | 'right' = 'centre';
  /** Lines break where a reader breathes, as those of centred texts always do. */
  even = false;
  /** Lines break at this width. */
  width = 0;
  /** The text shrinks until it fits this height. */
  height = 0;
  lineHeight = 1.3;
  /** Columns from top to bottom, the first one on the left. */
  vertical = false;
  /** Words that stand in another colour. */
  marks: Record<string, string> = {};

  get text(): string {
    return this.written;
  }
  set text(text: string) {
    this.written = text;
    this.fit();
  }

  /** The size after shrinking. */
  get fittedSize(): number {
    let size = this.size;
    while (
      this.height &&
      size > 12 &&
      this.lines(size).length * size * this.lineHeight > this.height
    ) {
      size -= 1;
    }
    return size;
  }

  override onLoad(): void {
    this.fit();
  }

  lines(size = this.fittedSize): string[] {
    if (!this.width) return this.written.split('\n');
    const arrange = this.align === 'centre' || this.even ? balanceLines : breakLines;
    return arrange(this.written, size, this.family, this.width);
  }

  lineWidth(line: string, size = this.fittedSize): number {
    return widthOf(line, size, this.family);
  }

  /** Gives the node its size; called again after a change of anything but the text. */
  fit(): void {
    if (!this.node) return;
    const size = this.fittedSize;
    const lines = this.lines(size);
    const step = size * this.lineHeight;
    if (this.vertical) {
      this.node.width = lines.length * step;
      this.node.height = this.height || Math.max(...lines.map((line) => [...line].length)) * size;
      return;
    }
    this.node.width = this.width || Math.max(...lines.map((line) => this.lineWidth(line, size)));
    this.node.height = this.height || lines.length * step;
  }
}

/** Colours of something thick: a lit face on a darker rim. */
export interface Paint {
  light: string;
  dark: string;
  /** The thick lower side. */
  rim: string;
  /** The thin bright line around the face. */
  edge: string;
}

/** A board or button face of any size; as large as its node. */
export class Plate extends Look {
  paint: Paint = { light: '#fffdf4', dark: '#fff0cd', rim: '#d9a860', edge: '#f0c987' };
  radius = 26;
  /** How far the rim shows below the face; 0 for a flat sheet. */
  depth = 10;
  shadow = true;
}

/** A plain area in one colour, for veils and strips. */
export class Area extends Look {
  radius = 0;
}

type Stroke = { colour: string; width: number };
export type PenStep =
  | { kind: 'line'; points: number[]; stroke: Stroke }
  | { kind: 'circle'; x: number; y: number; radius: number; stroke?: Stroke; fill?: string }
  | { kind: 'shape'; points: number[]; fill: string };

/** Lines that stay until they are cleared. */
export class Pen extends Look {
  lineWidth = 8;
  strokeColour = '#5b2d10';
  fillColour = '#ffffff';
  readonly steps: PenStep[] = [];
  /** Changes with every clear, so that the view knows to begin anew. */
  page = 0;
  private path: number[][] = [];

  moveTo(x: number, y: number): void {
    this.path.push([x, y]);
  }
  lineTo(x: number, y: number): void {
    if (this.path.length === 0) this.path.push([x, y]);
    else this.path[this.path.length - 1].push(x, y);
  }
  /** Paints what was added since the last stroke. */
  stroke(): void {
    const stroke = { colour: this.strokeColour, width: this.lineWidth };
    for (const points of this.path) {
      if (points.length > 2) this.steps.push({ kind: 'line', points, stroke });
    }
    this.path = [];
  }
  fill(): void {
    for (const points of this.path) {
      this.steps.push({ kind: 'shape', points, fill: this.fillColour });
    }
    this.path = [];
  }
  circle(x: number, y: number, radius: number, filled = false): void {
    const stroke = { colour: this.strokeColour, width: this.lineWidth };
    const paint = filled ? { fill: this.fillColour } : { stroke };
    this.steps.push({ kind: 'circle', x, y, radius, ...paint });
  }
  clear(): void {
    this.steps.length = 0;
    this.path = [];
    this.page++;
  }
}

/**
 * Shows the children only inside the node's own rectangle, oval or picture. The shape of a picture is
 * seen with WebGL alone: `npm run look -- … --renderer webgl`.
 */
export class Mask extends Component {
  shape: 'box' | 'oval' | 'picture' = 'box';
  /** The picture whose shape shows the children, when that is the shape. */
  picture = '';
  override onEnable(): void {
    maskers.add(this.node);
  }
  override onDisable(): void {
    maskers.delete(this.node);
  }
}
