// Traces the outlines of all poses: npx tsx src/levels/boards/level0040/trace.ts
// It writes outlines.ts, and a sheet to look at.
import { mkdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { drawWith } from '../../../../art/pictures/draw';
import { drawing, inside } from '../../../../art/pictures/svg';
import { makePerson } from '../../../kit/person';
import { type Matrix, type Point, simplified } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { pictures } from '../../../stage/pictures';
import { drawings } from './art';
import { heroes, heroHeight, poses } from './poses';

const draw = drawWith(drawings);
pictures.add(draw);

/** Everything is traced on a field this wide and high; the feet stand in the middle below. */
const field = { width: 520, height: 520, x: 260, y: 420 };
/** How much larger a shadow is than who fits in. */
const room = 13;

function svgOf(node: Node): string {
  if (!node.active) return '';
  const { a, b, c, d, tx, ty }: Matrix = node.matrix;
  const look = node.get(Sprite);
  const own = look?.picture
    ? `<g transform="scale(${look.zoom})">${inside(
        draw(look.picture),
        (-node.anchorX * node.width) / look.zoom,
        (-(1 - node.anchorY) * node.height) / look.zoom,
      )}</g>`
    : '';
  // y goes up on the stage and down in a drawing.
  const place = `matrix(${a} ${-b} ${-c} ${d} ${tx} ${-ty})`;
  return `<g transform="${place}">${own}${node.drawOrder.map(svgOf).join('')}</g>`;
}

function svgOfPose(name: string): string {
  const node = new Node(name);
  const body = makePerson(node, heroes[Number(name[0])], heroHeight, 'smile');
  body.pose(poses[name], 0);
  return svgOf(node);
}

type Mask = Uint8Array;
const { width, height } = field;

/** All points within a distance of the mask; with a negative one, those that far inside. */
function grown(mask: Mask, by: number): Mask {
  const wanted = by > 0 ? 1 : 0;
  const result = mask.slice();
  const r = Math.abs(by);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (mask[y * width + x] !== wanted) continue;
      const isEdge = [1, -1, width, -width].some((step) => mask[y * width + x + step] !== wanted);
      if (!isEdge) continue;
      for (let dy = -r; dy <= r; dy++) {
        for (let dx = -r; dx <= r; dx++) {
          if (dx * dx + dy * dy <= r * r) result[(y + dy) * width + x + dx] = wanted;
        }
      }
    }
  }
  return result;
}

/** Walks around the largest shape, keeping it on the right hand. */
function outlineOf(mask: Mask): Point[] {
  const isIn = (x: number, y: number) => mask[y * width + x] === 1;
  const seen = new Set<number>();
  let longest: Point[] = [];
  for (let y = 1; y < height - 1; y++) {
    for (let x = 1; x < width - 1; x++) {
      if (!isIn(x, y) || isIn(x, y - 1) || seen.has(y * width + x)) continue;
      const points: Point[] = [];
      let [px, py, dx, dy] = [x, y, 1, 0];
      do {
        points.push({ x: px, y: py });
        if (dx === 1) seen.add(py * width + px);
        // The cells before the corner, on the left and on the right of the way.
        [px, py] = [px + dx, py + dy];
        const ahead = (side: number) => {
          const [sx, sy] = [-dy * side, dx * side];
          return isIn(px + (dx + sx - 1) / 2, py + (dy + sy - 1) / 2);
        };
        if (ahead(-1)) [dx, dy] = [dy, -dx];
        else if (!ahead(1)) [dx, dy] = [-dy, dx];
      } while (px !== x || py !== y);
      if (points.length > longest.length) longest = points;
    }
  }
  return longest;
}

/** The steps of the pixels, smoothed. */
const smooth = (points: Point[], reach = 4): Point[] =>
  points.map((_, i) => {
    const near = Array.from(
      { length: 2 * reach + 1 },
      (_, k) => points[(i + k - reach + points.length) % points.length],
    );
    const mean = (axis: 'x' | 'y') =>
      near.reduce((sum, point) => sum + point[axis], 0) / near.length;
    return { x: mean('x'), y: mean('y') };
  });

const numbers = (points: Point[], most: number): number[] =>
  simplified(smooth(points), most)
    .slice(0, -1)
    .flatMap(({ x, y }) => [x - field.x, field.y - y].map(Math.round));

const figures = Object.keys(poses).map((name) => ({ name, svg: svgOfPose(name) }));
const outlines = figures.map(({ name, svg }) => {
  const picture = drawing(width, height, svg, -field.x, -field.y);
  const { pixels } = new Resvg(picture.svg).render();
  const mask = Uint8Array.from({ length: width * height }, (_, i) =>
    pixels[i * 4 + 3] > 99 ? 1 : 0,
  );
  // Narrow gaps between limbs belong to the body: nobody could see them in a shadow.
  const body = grown(grown(mask, 9), -10);
  return {
    name,
    body: numbers(outlineOf(body), 2),
    shadow: numbers(outlineOf(grown(body, room)), 0.5),
  };
});

const lines = outlines.map(
  ({ name, body, shadow }) => `  '${name}': { body: [${body}], shadow: [${shadow}] },`,
);
writeFileSync(
  new URL('outlines.ts', import.meta.url),
  `// Made by trace.ts: who changes a pose runs it again. x and y in turn, from the feet.
export const outlines: Record<string, { body: number[]; shadow: number[] }> = {
${lines.join('\n')}
};
`,
);

const path = (points: number[]) =>
  `M${points.map((value, i) => (i % 2 ? -value : value)).join(' ')}z`;
const sheet = figures.map(({ svg }, i) => {
  const { body, shadow } = outlines[i];
  return `<g transform="translate(${200 + (i % 6) * 330} ${370 + Math.floor(i / 6) * 400})">
    <path d="${path(shadow)}" fill="#35306b" stroke="#ff6b5b" stroke-width="4"/>${svg}
    <path d="${path(body)}" fill="none" stroke="#00ffaa" stroke-width="2"/></g>`;
});
const rows = Math.ceil(figures.length / 6);
const page = drawing(
  2000,
  400 * rows + 40,
  `<rect width="2000" height="3000" fill="#cfc6e4"/>${sheet.join('')}`,
);
mkdirSync('built/sheets', { recursive: true });
writeFileSync('built/sheets/hide-and-seek.png', new Resvg(page.svg).render().asPng());
