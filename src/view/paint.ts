// Draws the looks of nodes with pixi. A painter makes its display once and mends it every frame.
import { Container, FillGradient, Graphics, Sprite as Image, Text, Texture } from 'pixi.js';
import { Area, Label, type Look, type Paint, Pen, Plate, Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import { stretchEdges } from './edges';
import { textureOf } from './textures';

export interface Painter {
  display: Container;
  /** Called every frame that the node can be seen. */
  update(node: Node): void;
}

/** Runs a step only when what it depends on has changed. */
function onChange(step: () => void): (...values: unknown[]) => void {
  let before: unknown[] = [];
  return (...values) => {
    if (values.length === before.length && values.every((value, i) => value === before[i])) return;
    before = values;
    step();
  };
}

function sector(
  shape: Graphics,
  width: number,
  height: number,
  start: number,
  share: number,
): void {
  const radius = Math.hypot(width, height) / 2;
  const from = -Math.PI / 2 + start * 2 * Math.PI;
  shape
    .moveTo(0, 0)
    .arc(0, 0, radius, from, from + share * 2 * Math.PI, share < 0)
    .fill('#fff');
}

function paintSprite(look: Sprite): Painter {
  const image = new Image(Texture.EMPTY);
  const display = new Container({ children: [image] as Container[] });
  const mask = new Graphics();
  const edges: Image[] = [];
  const fill = (node: Node) => {
    const { width, height } = node;
    mask.clear();
    const [start, range] = [look.fillStart, look.fillRange];
    if (look.fill === 'round') sector(mask, width, height, start, range);
    else if (look.fill === 'right')
      mask.rect(width * (start - 0.5), -height / 2, width * range, height);
    else if (look.fill === 'left') {
      mask.rect(width * (0.5 - start - range), -height / 2, width * range, height);
    } else if (look.fill === 'up') {
      mask.rect(-width / 2, height * (0.5 - start - range), width, height * range);
    } else mask.rect(-width / 2, height * (start - 0.5), width, height * range);
    mask.fill('#fff');
  };
  let current: Node;
  const refill = onChange(() => fill(current));
  return {
    display,
    update(node) {
      current = node;
      const texture = textureOf(look.picture);
      if (image.texture !== texture) {
        image.texture = texture;
        for (const edge of edges.splice(0)) edge.destroy();
        if (look.endless && texture !== Texture.EMPTY) edges.push(...stretchEdges(texture));
        if (edges.length > 0) display.addChild(...edges);
      }
      image.anchor.set(0.5);
      image.position.set((0.5 - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height);
      const { width, height } = texture.orig;
      display.scale.set(1);
      image.scale.set(node.width / (width || 1), node.height / (height || 1));
      for (const edge of edges) edge.tint = node.colour;
      image.tint = node.colour;
      if (look.fill === 'none') {
        if (display.mask) display.mask = null;
        return;
      }
      if (!display.mask) {
        display.addChild(mask);
        display.mask = mask;
      }
      mask.position.copyFrom(image.position);
      refill(look.fill, look.fillStart, look.fillRange, node.width, node.height);
    },
  };
}

function paintLabel(look: Label): Painter {
  const display = new Container();
  let current: Node;
  const write = () => {
    for (const old of display.removeChildren()) old.destroy();
    const size = look.fittedSize;
    const style = {
      fontFamily: look.family,
      fontSize: size,
      fill: look.ink,
      lineHeight: size * look.lineHeight,
      // Outlines and tall strokes would be cut off at the text's own box.
      padding: Math.ceil(size / 3),
      stroke: look.outline
        ? { color: look.outline, width: size / 5, join: 'round' as const }
        : undefined,
    };
    const { width, height } = current;
    const [left, top] = [-current.anchorX * width, (current.anchorY - 1) * height];
    // The renderer makes room for an outline on the left of the letters.
    const indent = look.outline ? size / 10 : 0;
    const put = (text: string, x: number, y: number, fill = look.ink) => {
      const written = new Text({ text, style: { ...style, fill }, x: x - indent, y });
      written.anchor.set(0, 0.5);
      display.addChild(written);
    };
    const lines = look.lines(size);
    const step = size * look.lineHeight;
    if (look.vertical) {
      lines.forEach((line, column) => {
        [...line].forEach((sign, i) => {
          const x = left + (column + 0.5) * step - look.lineWidth(sign, size) / 2;
          // In columns these marks stand in the upper right corner of their place.
          const lift = '，。、'.includes(sign) ? size / 2 : 0;
          put(sign, x + lift, top + (i + 0.5) * size - lift);
        });
      });
      return;
    }
    const first = top + (height - (lines.length - 1) * step) / 2;
    lines.forEach((line, i) => {
      const rest = width - look.lineWidth(line, size);
      let x = left + { left: 0, centre: rest / 2, right: rest }[look.align];
      for (const [piece, colour] of marked(line, look.marks)) {
        if (piece.trim()) put(piece, x, first + i * step, colour);
        x += look.lineWidth(piece, size);
      }
    });
  };
  const rewrite = onChange(write);
  return {
    display,
    update(node) {
      current = node;
      const { text, family, size, ink, outline, align, width, height, lineHeight, marks } = look;
      rewrite(
        ...[text, family, size, ink, outline, align, width, height, lineHeight, marks],
        ...[node.width, node.height, node.anchorX, node.anchorY],
      );
      for (const child of display.children) child.tint = node.colour;
    },
  };
}

/** A line in pieces of one colour each. */
function marked(line: string, marks: Record<string, string>): [string, string | undefined][] {
  for (const [words, colour] of Object.entries(marks)) {
    const at = line.indexOf(words);
    if (at < 0) continue;
    const after = line.slice(at + words.length);
    return [...marked(line.slice(0, at), marks), [words, colour], ...marked(after, marks)];
  }
  return line ? [[line, undefined]] : [];
}

/** Each needs a small picture of its own, so equal ones are made once. */
const gradients = new Map<string, FillGradient>();

function downwards({ light, dark }: Paint): FillGradient {
  const name = light + dark;
  const gradient =
    gradients.get(name) ??
    new FillGradient({
      type: 'linear',
      start: { x: 0, y: 0 },
      end: { x: 0, y: 1 },
      textureSpace: 'local',
      colorStops: [
        { offset: 0, color: light },
        { offset: 1, color: dark },
      ],
    });
  gradients.set(name, gradient);
  return gradient;
}

function paintPlate(look: Plate): Painter {
  const display = new Container();
  const [shadow, rim, face, shine] = [0, 1, 2, 3].map(() => display.addChild(new Graphics()));
  let current: Node;
  const redraw = onChange(() => {
    const { width, height, anchorX, anchorY } = current;
    const { paint, depth } = look;
    const radius = Math.min(look.radius, width / 2, height / 2);
    const [left, top] = [-anchorX * width, (anchorY - 1) * height];
    for (const part of [shadow, rim, face, shine]) part.clear();
    if (look.shadow) {
      shadow
        .roundRect(left - 2, top + 8, width + 4, height + depth + 4, radius + 3)
        .fill({ color: '#3a1c08', alpha: 0.22 });
    }
    if (depth > 0) rim.roundRect(left, top + depth, width, height, radius).fill(paint.rim);
    face
      .roundRect(left, top, width, height, radius)
      .fill(downwards(paint))
      .stroke({ color: paint.edge, width: 5, alignment: 1 });
    if (depth === 0) return;
    const inset = Math.max(12, radius * 0.45);
    shine
      .roundRect(left + inset, top + 9, width - 2 * inset, Math.min(16, height * 0.18), 9)
      .fill({ color: '#ffffff', alpha: 0.45 });
  });
  return {
    display,
    update(node) {
      current = node;
      const { paint, radius, depth, shadow } = look;
      redraw(paint, radius, depth, shadow, node.width, node.height, node.anchorX, node.anchorY);
      display.tint = node.colour;
    },
  };
}

function paintArea(look: Area): Painter {
  const display = new Graphics();
  let current: Node;
  const redraw = onChange(() => {
    const { width, height, anchorX, anchorY } = current;
    display
      .clear()
      .roundRect(-anchorX * width, (anchorY - 1) * height, width, height, look.radius)
      .fill('#ffffff');
  });
  return {
    display,
    update(node) {
      current = node;
      redraw(look.radius, node.width, node.height, node.anchorX, node.anchorY);
      display.tint = node.colour;
    },
  };
}

function paintPen(look: Pen): Painter {
  const display = new Graphics();
  let [page, drawn] = [look.page, 0];
  const flip = (points: number[]) => points.map((value, i) => (i % 2 ? -value : value));
  return {
    display,
    update() {
      if (look.page !== page || look.steps.length < drawn) {
        display.clear();
        [page, drawn] = [look.page, 0];
      }
      for (; drawn < look.steps.length; drawn++) {
        const step = look.steps[drawn];
        if (step.kind === 'circle') display.circle(step.x, -step.y, step.radius);
        else display.poly(flip(step.points), step.kind === 'shape');
        if ('fill' in step && step.fill) display.fill(step.fill);
        if ('stroke' in step && step.stroke) {
          const { colour, width } = step.stroke;
          display.stroke({ color: colour, width, cap: 'round', join: 'round' });
        }
      }
    },
  };
}

export function painterOf(look: Look): Painter {
  if (look instanceof Sprite) return paintSprite(look);
  if (look instanceof Label) return paintLabel(look);
  if (look instanceof Plate) return paintPlate(look);
  if (look instanceof Area) return paintArea(look);
  if (look instanceof Pen) return paintPen(look);
  throw new Error(`no painter for ${look.constructor.name}`);
}
