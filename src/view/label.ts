// Draws texts: in lines or columns, with words in colours of their own.
import { Container, Text, TextStyle, type TextStyleOptions } from 'pixi.js';
import type { Label } from '../stage/looks';
import type { Node } from '../stage/node';
import { ownLetters } from '../stage/text';
import { onChange, type Painter, shared } from './painter';

const ownFonts = 'system-ui, sans-serif, text';
const measured = 100;
let ruler: CanvasRenderingContext2D | null = null;
ownLetters.widthOf = (text) => {
  ruler ??= document.createElement('canvas').getContext('2d');
  if (!ruler) return text.length;
  ruler.font = `${measured}px ${ownFonts}`;
  return ruler.measureText(text).width / measured;
};

/** The renderer keeps a note of every text for each style it was written in. */
const styleOf = shared((options: TextStyleOptions) => new TextStyle(options));

/** Signs in one colour: where they begin, and the middle of their height, from the upper left. */
interface Piece {
  text: string;
  x: number;
  y: number;
  ink?: string;
}

function inColumns(look: Label, size: number): Piece[] {
  return look.lines(size).flatMap((line, column) =>
    [...line].map((text, i) => {
      const middle = (column + 0.5) * size * look.lineHeight;
      // In columns these marks stand in the upper right corner of their place.
      const lift = '，。、'.includes(text) ? size / 2 : 0;
      return {
        text,
        x: middle - look.lineWidth(text, size) / 2 + lift,
        y: (i + 0.5) * size - lift,
      };
    }),
  );
}

function inLines(look: Label, size: number, { width, height }: Node): Piece[] {
  const lines = look.lines(size);
  const step = size * look.lineHeight;
  const first = (height - (lines.length - 1) * step) / 2;
  return lines.flatMap((line, i) => {
    const rest = width - look.lineWidth(line, size);
    let end = { left: 0, centre: rest / 2, right: rest }[look.align];
    return marked(line, look.marks).map(([text, ink]) => {
      const x = end;
      end += look.lineWidth(text, size);
      return { text, x, y: first + i * step, ink };
    });
  });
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

export function paintLabel(look: Label): Painter {
  const display = new Container();
  const write = onChange((node) => {
    for (const old of display.removeChildren()) old.destroy();
    display.position.set(-node.anchorX * node.width, (node.anchorY - 1) * node.height);
    const size = look.fittedSize;
    const { outline, family, lineHeight } = look;
    for (const piece of look.vertical ? inColumns(look, size) : inLines(look, size, node)) {
      if (!piece.text.trim()) continue;
      const style = styleOf({
        fontFamily: family === 'device' ? ownFonts : family,
        fontSize: size,
        fill: piece.ink ?? look.ink,
        lineHeight: size * lineHeight,
        // Outlines and tall strokes would be cut off at the text's own box.
        padding: Math.ceil(size / 3),
        stroke: outline ? { color: outline, width: size / 5, join: 'round' } : undefined,
      });
      // The renderer makes room for an outline on the left of the letters.
      const x = piece.x - (outline ? size / 10 : 0);
      display.addChild(
        new Text({ text: piece.text, style, x, y: piece.y, anchor: { x: 0, y: 0.5 } }),
      );
    }
  });
  return {
    display,
    update(node) {
      const { text, family, size, ink, outline, align, width, height, lineHeight, marks } = look;
      write(node, text, family, size, ink, outline, align, width, height, lineHeight, marks);
      for (const child of display.children) child.tint = node.colour;
    },
  };
}
