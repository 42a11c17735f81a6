// SVG as text: pictures inside pictures, the white rim of things to drag, and shades of a colour.
import { createHash } from 'node:crypto';

export interface Drawing {
  /** The whole SVG text. */
  svg: string;
  /** Design units; the size it has on the screen. */
  width: number;
  height: number;
  /** Where its middle lies from the zero point it was drawn around, y up. */
  x?: number;
  y?: number;
  /** Pixels per unit in the atlas: 2 unless it is large and soft. */
  pixels?: number;
  /** It comes after the rest of its level. */
  later?: boolean;
  /** It ends at its edge on purpose: a neck in a body, a view in a window. All others lie whole in it. */
  goesOn?: boolean;
}

/** A drawing of a size; `left` and `top` say where its space begins. */
export function drawing(width: number, height: number, shapes: string, left = 0, top = 0): Drawing {
  const box = `${left} ${top} ${width} ${height}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box}">${shapes}</svg>`;
  return { svg, width, height };
}

/** A drawing that knows where its middle lies from the zero point of its space. */
export const placed = (
  width: number,
  height: number,
  shapes: string,
  left: number,
  top: number,
): Drawing => ({
  ...drawing(width, height, shapes, left, top),
  x: left + width / 2,
  y: -(top + height / 2),
});

/** The same, fetched after the rest of its level: for what is seen only after a while of play. */
export const later = (inner: Drawing): Drawing => ({ ...inner, later: true });

/**
 * Pictures find their gradients by id: each gets its own prefix before it joins others.
 * The same text gives the same prefix, so that a picture never changes by itself.
 */
export function ownIds(svg: string, salt = ''): string {
  const prefix = createHash('md5')
    .update(salt + svg)
    .digest('hex')
    .slice(0, 7);
  return svg.replace(/(\sid="|url\(#|href="#)/g, `$1i${prefix}-`);
}

/** A picture within another one, its upper left corner at a point. */
export function inside({ svg, width, height }: Drawing, x = 0, y = 0, scale = 1): string {
  const place = `x="${x}" y="${y}" width="${width * scale}" height="${height * scale}" overflow="visible"`;
  return ownIds(svg).replace(/ width="[\d.]+" height="[\d.]+"/, ` ${place}`);
}

const rimWidth = 14;

/**
 * A white rim with a thin brown line around it. It tells the player "you can drag this";
 * scenery never has one. The picture grows by 14 units on each side.
 */
export function sticker(inner: Drawing): Drawing {
  // A blurred shape cut off at a low value is the shape grown, with round corners.
  const grown = (name: string, slope: number, intercept: number, colour: number[]) => `
    <feComponentTransfer in="soft" result="${name}">
      ${colour.map((value, i) => `<feFunc${'RGB'[i]} type="discrete" tableValues="${value}"/>`).join('')}
      <feFuncA type="linear" slope="${slope}" intercept="${intercept}"/></feComponentTransfer>`;
  const [width, height] = [inner.width + 2 * rimWidth, inner.height + 2 * rimWidth];
  const filter = `<filter id="rim" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB">
    <feGaussianBlur in="SourceAlpha" stdDeviation="4" result="soft"/>
    ${grown('line', 28, -0.6, [0.54, 0.31, 0.13])}${grown('white', 14, -1, [1, 1, 1])}
    <feMerge><feMergeNode in="line"/><feMergeNode in="white"/><feMergeNode in="SourceGraphic"/></feMerge>
  </filter>`;
  const shapes = `<defs>${filter}</defs><g filter="url(#rim)">${inside(inner, rimWidth, rimWidth)}</g>`;
  return { ...inner, ...drawing(width, height, shapes) };
}

export function flip(inner: Drawing): Drawing {
  const { width, height, x = 0 } = inner;
  const shapes = `<g transform="translate(${width} 0) scale(-1 1)">${inside(inner)}</g>`;
  return { ...inner, ...drawing(width, height, shapes), ...(x ? { x: -x } : {}) };
}

/** Mixes a colour with white (positive) or a warm dark (negative); black would look dirty. */
export function shade(colour: string, amount: number): string {
  const target = amount > 0 ? [255, 255, 255] : [90, 30, 30];
  const channels = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
  const mixed = channels.map((c, i) => Math.round(c + (target[i] - c) * Math.abs(amount)));
  return `#${mixed.map((c) => c.toString(16).padStart(2, '0')).join('')}`;
}
