// Short words for drawing: shapes, paints that flow, soft light. The y axis points down, as in SVG.
import { icon } from '../icons';
import { type Drawing, drawing, inside, shade } from '../svg';

/** One colour, or several: '#top #bottom' flows down, '#left>#right' flows to the right. */
export type Paint = string;

/** Lit from the left: lighter there, a warmer shade on the right. */
export const lit = (colour: string, strength = 1): Paint =>
  `${shade(colour, 0.24 * strength)}>${colour}>${shade(colour, -0.2 * strength)}`;

function flow(paint: Paint): { gradient: string; fill: string } {
  const across = paint.includes('>');
  const colours = paint.split(across ? '>' : ' ');
  if (colours.length === 1) return { gradient: '', fill: paint };
  const id = `${across ? 'a' : 'd'}${colours.join('').replaceAll('#', '')}`;
  const stops = colours.map((colour, i) => {
    const offset = Math.round((i / (colours.length - 1)) * 100) / 100;
    return `<stop offset="${offset}" stop-color="${colour}"/>`;
  });
  const end = across ? 'x2="1" y2="0"' : 'x2="0" y2="1"';
  const gradient = `<linearGradient id="${id}" x1="0" y1="0" ${end}>${stops.join('')}</linearGradient>`;
  return { gradient, fill: `url(#${id})` };
}

/** A clear layer that lies wholly outside the picture stops resvg; clear paint needs no layer. */
const clear = (more: string): string =>
  more.replace(/\bopacity=("[^"]*")/, 'fill-opacity=$1 stroke-opacity=$1');

export function shape(path: string, paint: Paint, more = ''): string {
  const { gradient, fill } = flow(paint);
  return `${gradient}<path d="${path}" fill="${fill}" ${clear(more)}/>`;
}

export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  paint: Paint,
  radius = 0,
  more = '',
): string {
  const { gradient, fill } = flow(paint);
  const size = `width="${width}" height="${height}" rx="${radius}"`;
  return `${gradient}<rect x="${x}" y="${y}" ${size} fill="${fill}" ${clear(more)}/>`;
}

export function oval(
  x: number,
  y: number,
  rx: number,
  ry: number,
  paint: Paint,
  more = '',
): string {
  const { gradient, fill } = flow(paint);
  return `${gradient}<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${clear(more)}/>`;
}

export const disc = (x: number, y: number, radius: number, paint: Paint, more = ''): string =>
  oval(x, y, radius, radius, paint, more);

export const line = (path: string, colour: string, width: number, more = ''): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${clear(more)}/>`;

/** Light that fades out to all sides. */
export function glow(x: number, y: number, radius: number, colour: string, strength = 0.8): string {
  const id = `g${colour.slice(1)}${Math.round(strength * 100)}`;
  const stop = (offset: number, opacity: number) =>
    `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity.toFixed(3)}"/>`;
  // A curve without a visible ring.
  const stops = [1, 0.78, 0.5, 0.25, 0.08, 0]
    .map((part, i) => stop(i / 5, part * strength))
    .join('');
  return `<radialGradient id="${id}">${stops}</radialGradient><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`;
}

export const at = (x: number, y: number, shapes: string, scale = 1, turn = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shapes}</g>`;

export const mirrored = (x: number, shapes: string): string =>
  `<g transform="translate(${x} 0) scale(-1 1)">${shapes}</g>`;

export const faint = (opacity: number, shapes: string): string =>
  `<g opacity="${opacity}">${shapes}</g>`;

/** Shows the shapes only inside a path. */
export function cut(path: string, shapes: string): string {
  const id = `c${path.replace(/[^\w]/g, '_')}`;
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${shapes}</g>`;
}

export const times = (count: number, one: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => one(i)).join('');

/** An icon standing on a point, as wide as told. */
export const standing = (name: string, x: number, y: number, width: number): string =>
  inside(icon(name), x - width / 2, y - width, width / 128);

/** Chance that always falls the same way. */
export function dice(seed: number): () => number {
  let state = seed * 2654435761 + 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

/** A thing that stands on its lower edge; the zero point is the middle of that edge. */
export function thing(width: number, height: number, ...shapes: string[]): Drawing {
  const large = width * height > 60_000;
  const picture = drawing(width, height, shapes.join(''), -width / 2, -height);
  return large ? { ...picture, pixels: 1.5 } : picture;
}

export type Table = Record<string, () => Drawing>;
