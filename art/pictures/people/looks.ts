// Round white eyes, with a mouth or without, for characters that come alive; they read well on any
// colour. The moods are those of the people, so that a character understands what people do.
import { type Drawing, placed } from '../svg';
import type { Mood } from './faces';

const ink = '#312d2d';
const line = (d: string) =>
  `<path d="${d}" fill="none" stroke="${ink}" stroke-width="4.5" stroke-linecap="round"/>`;

const pupil = (x = 0, y = 0) =>
  `<circle cx="${x}" cy="${y}" r="7" fill="${ink}"/><circle cx="${x + 2.5}" cy="${y - 2.5}" r="2.2" fill="#fff"/>`;
/** Covers the upper part of an eye; `side` is -1 for the left eye. */
const lid = (side: number, tilt: number) =>
  `<path d="M-15-16H15V${-6 - side * tilt}L-15 ${-6 + side * tilt}z" fill="#5b3a2a"/>`;

const eyes: Record<Mood, (side: number) => string> = {
  smile: () => pupil(),
  blink: () => line('M-8 0Q0 6 8 0'),
  talk: () => pupil(),
  laugh: () => line('M-8 4Q0-8 8 4'),
  sad: (side) => pupil(0, 4) + lid(side, -4),
  cry: () => `${line('M-8 0Q0 6 8 0')}<path d="M0 6q-6 8 0 11 6-3 0-11z" fill="#5fb9f7"/>`,
  wow: () => `<circle r="5" fill="${ink}"/>`,
  angry: (side) => pupil(0, 3) + lid(side, 5),
  sly: (side) => pupil(5, 2) + lid(side, 2),
  chew: () => line('M-8 4Q0-8 8 4'),
  dizzy: () => line('M-6-6L6 6M6-6L-6 6'),
  love: () => '<path d="M0 10Q-14 0-10-7-4-12 0-5 4-12 10-7 14 0 0 10z" fill="#e8364f"/>',
};

const smile = line('M-11 22Q0 33 11 22');
const frown = line('M-10 30Q0 20 10 30');
const open = `<path d="M-13 20H13Q12 38 0 38T-13 20z" fill="#7a2d2d"/><path d="M-7 35Q0 29 7 35 4 38 0 38T-7 35z" fill="#f0787a"/>`;
const round = '<ellipse cy="28" rx="7" ry="8" fill="#7a2d2d"/>';
const wavy = line('M-8 25Q-4 21 0 25T8 25');
const mouths: Record<Mood, string> = {
  smile,
  blink: smile,
  talk: round,
  laugh: open,
  sad: frown,
  cry: frown,
  wow: round,
  angry: frown,
  sly: smile,
  chew: wavy,
  dizzy: wavy,
  love: open,
};

const draw =
  (withMouth: boolean) =>
  (mood: string): Drawing => {
    if (!(mood in eyes)) throw new Error('there is no such mood');
    const eye = (side: number) =>
      `<g transform="translate(${side * 15} 0)"><clipPath id="eye${side}"><circle r="14"/></clipPath>
        <circle r="15.5" fill="${ink}" opacity=".2"/><circle r="14" fill="#fff"/>
        <g clip-path="url(#eye${side})">${eyes[mood as Mood](side)}</g></g>`;
    const shapes = eye(-1) + eye(1) + (withMouth ? mouths[mood as Mood] : '');
    return placed(72, 60, shapes, -36, -18);
  };

/** Eyes and a mouth, by their mood. */
export const look = draw(true);
/** Eyes alone. */
export const eyesOnly = draw(false);
