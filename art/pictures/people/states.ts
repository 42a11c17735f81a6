// What can befall anybody: the same clothes and hair in another state.
import type { Drawing } from '../svg';
import type { State } from './cast';

type Recolour = (colour: number[]) => number[];

/** Moves every colour some way towards one. */
const towards =
  (target: number[], share: number): Recolour =>
  (colour) =>
    colour.map((value, i) => value + (target[i] - value) * share);

/** What is light and warm, but no white and no yellow cloth. */
const isSkin = ([r, g, b]: number[]) => r > 225 && g > 180 && g < 230 && b > 135 && b < 200;
const skin =
  (change: Recolour): Recolour =>
  (colour) =>
    isSkin(colour) ? change(colour) : colour;
/** Dirt and soot lie on skin in blots; a darker skin would be another person's. */
const clothes =
  (change: Recolour): Recolour =>
  (colour) =>
    isSkin(colour) ? colour : change(colour);

const recolours: Record<State, Recolour> = {
  dirty: clothes(towards([122, 88, 58], 0.34)),
  burnt: clothes(towards([52, 46, 50], 0.68)),
  wet: towards([84, 150, 205], 0.3),
  frozen: towards([190, 232, 255], 0.66),
  angry: skin(towards([232, 70, 50], 0.55)),
  ill: skin(towards([165, 205, 150], 0.6)),
  stone: ([r, g, b]) => {
    const grey = 70 + (r * 0.3 + g * 0.59 + b * 0.11) * 0.5;
    return [grey, grey - 2, grey - 8];
  },
  gold: ([r, g, b]) => {
    const light = (r * 0.3 + g * 0.59 + b * 0.11) / 255;
    return [190 + 65 * light, 120 + 110 * light, 25 + 110 * light];
  },
};

/** Drops and blots where every head and every body has room for them. */
const marks: Partial<Record<State, Record<string, string>>> = {
  dirty: {
    head: '<g fill="#6b4a30" transform="translate(64 122)"><path d="M-34-30q10-8 16 2 8 8-2 14-16 2-14-16zM24-84q12-6 18 4 0 12-12 10-12-4-6-14z"/><circle cx="30" cy="-16" r="4"/></g>',
    torso:
      '<g fill="#6b4a30"><path d="M-30-60q14-10 22 2 6 14-8 16-20 0-14-18zM10-24q14-8 22 4 2 14-14 12-14-4-8-16z"/><circle cx="18" cy="-66" r="5"/></g>',
  },
  burnt: {
    head: `<g transform="translate(64 122)" fill="#3d383c"><path d="M-44-84L-62-104-42-106-46-130-24-118-14-142 2-120 20-140 26-116 48-126 44-102 62-98 44-82 20-104-16-106z"/>
      <g opacity=".82"><path d="M-44-34q10-10 18-2 10 4 4 14-10 8-16 2-8-4-6-14zM22-24q6-12 18-8 6 8-2 16-12 6-16-8zM-14-74q14-6 26 0 6 8-6 8-22 4-20-8z"/></g></g>`,
    torso:
      '<g fill="#2f2a2e"><path d="M-34-64l12 6 8-8 4 14-10 8-14-6zM12-30l10-6 12 8-6 14-14-2z"/></g>',
    hand: '<circle cx="-3" cy="3" r="6" fill="#3d383c" opacity=".8"/>',
  },
  wet: {
    head: '<g fill="#8fd6ff" transform="translate(64 122)"><path d="M-36-66q-9 14 0 18 9-4 0-18zM38-50q-9 14 0 18 9-4 0-18zM6-108q-9 14 0 18 9-4 0-18z"/></g>',
    torso:
      '<g fill="#8fd6ff"><path d="M-24-70q-9 14 0 18 9-4 0-18zM26-52q-9 14 0 18 9-4 0-18zM-14-30q-9 14 0 18 9-4 0-18z"/></g>',
  },
};

/** A piece of somebody after that. */
export function befallen(drawing: Drawing, state: State, piece: string): Drawing {
  const change = recolours[state];
  const svg = drawing.svg.replace(/"#([\da-f]{3}|[\da-f]{6})"/gi, (_, hex: string) => {
    const full = hex.length === 3 ? [...hex].map((digit) => digit + digit).join('') : hex;
    const colour = [0, 2, 4].map((i) => Number.parseInt(full.slice(i, i + 2), 16));
    const [r, g, b] = change(colour).map((value) => Math.round(Math.max(0, Math.min(255, value))));
    return `"rgb(${r},${g},${b})"`;
  });
  return { ...drawing, svg: svg.replace('</svg>', `${marks[state]?.[piece] ?? ''}</svg>`) };
}
