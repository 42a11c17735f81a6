// Characters that come alive: which of their strokes are the limbs. All others get a tile.
export type Role = 'body' | 'legL' | 'legR' | 'armL' | 'armR' | 'ear' | 'spark';

export interface Limb {
  /**
   * Not a unique key: 火 has two sparks and 心 has three, so limbs can't be looked up by role alone.
   */
  role: Role;
  /** Counted from 0 in writing order, as "0-2" or "1,3". */
  strokes: string;
  /** The point it turns about, from the middle of the character; y goes up. */
  joint?: [x: number, y: number];
}

/**
 * What `letter` hands to the stroke figure. A caller may pass one of its own as `strokes`, and
 * then no tile is made unless `tile` asks for it.
 */
export interface LivingCharacter {
  colour: string;
  weight: number;
  /** The middle between the eyes. */
  face: [x: number, y: number];
  /**
   * In the table below each stroke belongs to exactly one limb, without gaps: 鬼 has "5-8" for the
   * leg and "0-4" for the body, nine strokes in all.
   */
  limbs: Limb[];
}

/**
 * Both legs of a character get the same joint, the point where they part: for 人 that is (-8, 26),
 * with stroke 0 as the left leg and stroke 1 as the right.
 */
const leg = (side: 'L' | 'R', strokes: string, x: number, y: number): Limb => ({
  role: `leg${side}`,
  strokes,
  joint: [x, y],
});

/**
 * Looked up by the character itself; one that is missing here gives undefined, which is what makes
 * `letter` choose a tile. Only sparks do without a joint here.
 */
export const living: Record<string, LivingCharacter> = {
  人: {
    colour: '#f07f3c',
    weight: 64,
    face: [-6, 58],
    limbs: [leg('R', '1', -8, 26), leg('L', '0', -8, 26)],
  },
  大: {
    colour: '#3b8fd1',
    weight: 60,
    face: [-6, 62],
    limbs: [
      leg('R', '2', -6, 10),
      leg('L', '1', -6, 10),
      { role: 'armR', strokes: '0', joint: [-6, 24] },
    ],
  },
  火: {
    colour: '#f2552c',
    weight: 56,
    face: [-4, 20],
    limbs: [
      { role: 'spark', strokes: '0', joint: [-62, 16] },
      { role: 'spark', strokes: '1', joint: [36, 30] },
      { role: 'body', strokes: '2,3', joint: [0, -90] },
    ],
  },
  鬼: {
    colour: '#8a78cf',
    weight: 30,
    face: [-10, 42],
    limbs: [
      { role: 'legL', strokes: '5-8', joint: [-10, 0] },
      { role: 'body', strokes: '0-4', joint: [-10, 0] },
    ],
  },
  犬: {
    colour: '#b0703f',
    weight: 60,
    face: [-4, 34],
    limbs: [
      { role: 'body', strokes: '0-2', joint: [0, -90] },
      { role: 'ear', strokes: '3', joint: [38, 78] },
    ],
  },
  心: {
    colour: '#e6405a',
    weight: 70,
    face: [4, -6],
    limbs: [
      { role: 'body', strokes: '1', joint: [0, -60] },
      { role: 'spark', strokes: '0' },
      { role: 'spark', strokes: '2' },
      { role: 'spark', strokes: '3' },
    ],
  },
  天: {
    colour: '#3fa6c9',
    weight: 52,
    face: [-4, 8],
    limbs: [
      { role: 'spark', strokes: '0' },
      leg('R', '3', -2, -4),
      leg('L', '2', -2, -4),
      { role: 'armR', strokes: '1', joint: [-2, 20] },
    ],
  },
  夫: {
    colour: '#4f9a5c',
    weight: 50,
    face: [-4, 12],
    limbs: [
      leg('R', '3', -2, -4),
      leg('L', '2', -2, -4),
      { role: 'armR', strokes: '1', joint: [-2, 14] },
      { role: 'armL', strokes: '0', joint: [-2, 56] },
    ],
  },
  小: {
    colour: '#e58a2f',
    weight: 66,
    face: [8, 30],
    limbs: [
      { role: 'body', strokes: '0', joint: [0, -80] },
      { role: 'armL', strokes: '1', joint: [-36, 20] },
      { role: 'armR', strokes: '2', joint: [44, 24] },
    ],
  },
};
