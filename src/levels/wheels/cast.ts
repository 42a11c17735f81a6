// Who and what is drawn in a panel, in a few words: is('boy', 'kick', -60), thing('amphora', 40, 80).
import type { does } from './does';

export type Does = keyof typeof does;

export interface More {
  /** Above the ground. */
  y?: number;
  /** A height for people, else a width. */
  size?: number;
  /** Looks to the left. */
  left?: true;
  mood?: string;
  holds?: string;
  /** Somebody's other look. */
  look?: string;
  turn?: number;
  /** A tint over all of it. */
  colour?: string;
}

export interface Cast extends More {
  who: string;
  /** Things do nothing. */
  does?: Does;
  x: number;
}

export const is = (who: string, does: Does, x: number, more: More = {}): Cast => ({
  who,
  does,
  x,
  ...more,
});
export const thing = (who: string, x: number, size: number, more: More = {}): Cast => ({
  who,
  x,
  size,
  ...more,
});
