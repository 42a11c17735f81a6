import type { Voice } from '../../kit/sounds';
import type { LevelFile, LevelRecord } from '../record';
import type { Colour } from './colours';
import type { GridRules } from './rules';

/**
 * What a writer says about a word grid. Blanks and line breaks part the phrases; a run of Latin
 * letters or digits fills one cell, every other character its own.
 */
export interface GridData {
  places: LevelFile['places'];
  /** What its record says otherwise than those of the other grids. */
  record?: Partial<LevelRecord>;
  /** What one list says otherwise. */
  differs?: LevelFile['differs'];
  rules: GridRules;
  /** What the phrases have in common. */
  theme: string;
  title: string;
  /** At most seven characters: the caption in the level menu. */
  levelTitle: string;
  /** What kind of phrases they are, in columns of ten characters. Left out, the first three are the tip. */
  tip?: string;
  /** The answer as a picture of the whole grid, by its name. */
  answerPicture?: string;
  /** What the win page says. */
  winText: string;
  /** Against the clock: the time, and what the lose page says. */
  seconds?: number;
  loseText?: string;
  /** Who says the phrases. Without a voice they only ring, if they are not silent. */
  voice?: Voice;
  colour: Colour;
  /** Two small ones beside the counter. */
  pictures: [string, string];
  /** What comes out under the cells, if not the first of the two. */
  prize?: string;
  /** What stands above a found phrase drops down; so many phrases lie apart until then. */
  falls?: number;
  /** No blanks between the phrases of the answer. */
  runsOn?: true;
  /** The answer leaves out what is only spoken. */
  answersOnly?: true;
  /** The phrases that the answer names first, by their number from 0. */
  answerStart?: number[];
  /**
   * With "——" in it, the first half is only spoken and the second stands in the grid. 64, 72 or 81
   * characters in all make a board that a thumb hits and that fills the screen.
   */
  phrases: string;
  /** What would be as right, though nobody thought of it: the grid is laid so that it can't be read there. */
  others?: string;
  /** The rows as the player sees them. `npm run grids -- <number>` writes them. */
  grid: string;
}
