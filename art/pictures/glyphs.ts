// Characters and parts of characters from stroke outlines. The data has 1024 units a character
// and y going up; here a character fills 256 units around its middle.
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { type Drawing, drawing, placed, shade, sticker } from './svg';

interface Strokes {
  strokes: string[];
  medians: [x: number, y: number][][];
}

const folder = dirname(createRequire(import.meta.url).resolve('hanzi-writer-data/package.json'));

interface Borrowed {
  character: string;
  strokes: number[];
  scale?: [x: number, y: number];
  move?: [x: number, y: number];
}

/** Characters that the data lacks, put together from strokes of others, in writing order. */
const composed: Record<string, Borrowed[]> = {
  囧: [
    { character: '国', strokes: [0, 1] },
    { character: '八', strokes: [0, 1], scale: [0.49, 0.45], move: [285, 355] },
    { character: '口', strokes: [0, 1], scale: [0.5, 0.6], move: [280, -20] },
    { character: '国', strokes: [7] },
  ],
  // 树 with 十 above its 又 and 土 below.
  树土: [
    { character: '树', strokes: [0, 1, 2, 3] },
    { character: '十', strokes: [0, 1], scale: [0.34, 0.26], move: [291, 610] },
    { character: '树', strokes: [4, 5], scale: [1, 0.68], move: [0, 200] },
    { character: '树', strokes: [6, 7, 8] },
    { character: '土', strokes: [0, 1, 2], scale: [0.36, 0.3], move: [281, 10] },
  ],
  亽: [
    { character: '人', strokes: [0, 1] },
    { character: '太', strokes: [3], move: [20, -10] },
  ],
  亐: [
    { character: '于', strokes: [0, 1] },
    { character: '亏', strokes: [2], scale: [1, 1.38], move: [0, 30] },
  ],
  玍: [
    { character: '生', strokes: [0] },
    { character: '王', strokes: [0, 1, 2, 3], scale: [1, 0.86], move: [0, -10] },
  ],
  玌: [
    { character: '玩', strokes: [0, 1, 2, 3] },
    { character: '扎', strokes: [3] },
  ],
  癿: [
    { character: '的', strokes: [0, 1, 2, 3, 4] },
    { character: '扎', strokes: [3] },
  ],
  珅: [
    { character: '玩', strokes: [0, 1, 2, 3] },
    { character: '伸', strokes: [2, 3, 4, 5, 6], move: [20, 0] },
  ],
};

function borrow({ character, strokes, scale = [1, 1], move = [0, 0] }: Borrowed): Strokes {
  const from = strokesOf(character);
  const place = (x: number, y: number): [number, number] => [
    Math.round(x * scale[0] + move[0]),
    Math.round(y * scale[1] + move[1]),
  ];
  const outline = (path: string) =>
    path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => place(Number(x), Number(y)).join(' '));
  return {
    strokes: strokes.map((i) => outline(from.strokes[i])),
    medians: strokes.map((i) => from.medians[i].map(([x, y]) => place(x, y))),
  };
}

export function strokesOf(character: string): Strokes {
  const borrowed = composed[character]?.map(borrow);
  if (borrowed) {
    return {
      strokes: borrowed.flatMap(({ strokes }) => strokes),
      medians: borrowed.flatMap(({ medians }) => medians),
    };
  }
  const file = `${folder}/${character}.json`;
  if (!existsSync(file)) throw new Error(`no strokes for "${character}"`);
  return JSON.parse(readFileSync(file, 'utf8'));
}

/** A stroke, or what lies between two hundredths of its way. */
interface Piece {
  stroke: number;
  from: number;
  to: number;
}

interface Order {
  character: string;
  pieces: Piece[];
  colour: string;
  weight: number;
}

/**
 * Reads "明/0-3" (strokes 0 to 3), "明/4,5", "电/4:60-100" (the end of stroke 4), each with an
 * optional colour and weight: "明/0-3#c0392b*30". Without strokes it is the whole character.
 */
function read(text: string): Order {
  const match = /^(.)(?:\/([\d,:-]+))?(#[0-9a-f]{6})?(?:\*(\d+))?$/u.exec(text);
  if (!match) throw new Error(`not a character with strokes: "${text}"`);
  const [, character, list, colour = '#5b2d10', weight = '16'] = match;
  const count = strokesOf(character).strokes.length;
  const pieces = (list ?? `0-${count - 1}`).split(',').flatMap((item): Piece[] => {
    const [strokes, part] = item.split(':');
    if (part) {
      const [from, to] = part.split('-').map(Number);
      return [{ stroke: Number(strokes), from, to }];
    }
    const [first, last = first] = strokes.split('-').map(Number);
    return Array.from({ length: last - first + 1 }, (_, i) => ({
      stroke: first + i,
      from: 0,
      to: 100,
    }));
  });
  if (pieces.some(({ stroke }) => !(stroke < count))) {
    throw new Error(`"${character}" has only ${count} strokes: "${text}"`);
  }
  return { character, pieces, colour, weight: Number(weight) };
}

/** The points of a line between two hundredths of its length. */
export function between(line: [number, number][], from: number, to: number): [number, number][] {
  const steps = line.slice(1).map(([x, y], i) => Math.hypot(x - line[i][0], y - line[i][1]));
  const whole = steps.reduce((sum, step) => sum + step, 0);
  const [start, end] = [(whole * from) / 100, (whole * to) / 100];
  const points: [number, number][] = [];
  let walked = 0;
  steps.forEach((step, i) => {
    const at = (way: number): [number, number] => {
      const share = (way - walked) / step;
      return [0, 1].map((axis) => line[i][axis] + (line[i + 1][axis] - line[i][axis]) * share) as [
        number,
        number,
      ];
    };
    if (walked + step > start && walked < end) {
      if (points.length === 0) points.push(at(Math.max(start, walked)));
      points.push(at(Math.min(end, walked + step)));
    }
    walked += step;
  });
  return points;
}

function pieceShapes({ strokes, medians }: Strokes, { stroke, from, to }: Piece): string {
  const whole = `<path d="${strokes[stroke]}"/>`;
  if (from <= 0 && to >= 100) return whole;
  // The ends of the stroke reach a little beyond its middle line.
  const line = between(medians[stroke], from, to);
  const reach = (end: [number, number], before: [number, number]): [number, number] => {
    const length = Math.hypot(end[0] - before[0], end[1] - before[1]) || 1;
    return [0, 1].map((axis) => end[axis] + ((end[axis] - before[axis]) * 90) / length) as [
      number,
      number,
    ];
  };
  if (from <= 0) line.unshift(reach(line[0], line[1]));
  if (to >= 100) line.push(reach(line[line.length - 1], line[line.length - 2]));
  const id = `cut${stroke}-${from}`;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-200" y="-400" width="1500" height="1600">
    <polyline points="${line.join(' ')}" fill="none" stroke="#fff" stroke-width="170" stroke-linejoin="round"/></mask>
    <g mask="url(#${id})">${whole}</g>`;
}

/** The box of what can be seen, in whole units. */
function inkBox(shapes: string, side: number) {
  const { svg } = drawing(side, side, shapes, -side / 2, -side / 2);
  const picture = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const { pixels, width } = picture;
  let [left, top, right, bottom] = [width, width, -1, -1];
  for (let i = 3; i < pixels.length; i += 4) {
    if (pixels[i] === 0) continue;
    const [x, y] = [((i - 3) / 4) % width, Math.floor((i - 3) / 4 / width)];
    if (x < left) left = x;
    if (x > right) right = x;
    if (y < top) top = y;
    if (y > bottom) bottom = y;
  }
  if (right < 0) throw new Error('nothing to see');
  return {
    left: left - side / 2,
    top: top - side / 2,
    width: right - left + 1,
    height: bottom - top + 1,
  };
}

const inUnits = 'scale(.25 -.25) translate(-512 -388)';

/** The strokes in one colour, as much wider as told; flat colours keep the files small. */
const inked = (paths: string, colour: string, weight: number) =>
  `<g transform="${inUnits}" fill="${colour}" stroke="${colour}" stroke-width="${weight}" stroke-linejoin="round">${paths}</g>`;

function pathsOf({ character, pieces }: Order): string {
  const data = strokesOf(character);
  return pieces.map((piece) => pieceShapes(data, piece)).join('');
}

/** Characters that come alive have heavier strokes than this, lit from the upper left. */
const living = 20;
const lit = (
  colour: string,
) => `<linearGradient id="ink" gradientUnits="userSpaceOnUse" x1="200" y1="800" x2="850" y2="0">
    <stop offset="0" stop-color="${shade(colour, 0.18)}"/><stop offset="1" stop-color="${shade(colour, -0.18)}"/>
  </linearGradient>`;

/** Some strokes of a character as a picture of their own, no larger than they are. */
export function part(text: string): Drawing {
  const order = read(text);
  const { colour, weight } = order;
  const shapes =
    weight < living
      ? inked(pathsOf(order), colour, weight)
      : lit(colour) + inked(pathsOf(order), 'url(#ink)', weight);
  const { left, top, width, height } = inkBox(shapes, 320);
  return placed(width, height, shapes, left, top);
}

/** The same with the rim of things that can be dragged. */
export function loosePart(text: string): Drawing {
  const order = read(text);
  // The rim of half a stroke has to go around its cut end too.
  if (order.pieces.some(({ from, to }) => from > 0 || to < 100)) return sticker(part(text));
  const paths = pathsOf(order);
  const { colour, weight } = order;
  const shapes =
    inked(paths, '#8a4f21', weight + 92) +
    inked(paths, '#ffffff', weight + 78) +
    inked(paths, colour, weight);
  const { left, top, width, height } = inkBox(shapes, 340);
  return placed(width, height, shapes, left, top);
}
