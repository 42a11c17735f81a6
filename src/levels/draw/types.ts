import type { Voice } from '../../kit/sounds';
import type { LevelFile, LevelRecord } from '../record';

/** Of the table, down to the lower edge of the tallest phones. */
export const tableHeight = 960;

export type Letter = 'A' | 'B' | 'C' | 'D';

/** What the guest sounds like. */
type Noise = 'hiccup' | 'coins' | 'gulp' | 'effort' | 'gasp' | 'splash';

interface Somebody {
  /** One of the cast, or any picture. */
  who: string;
  voice: Voice;
  /** Grown people are as high as this, all others as wide. */
  size?: number;
  /** How deep they stand behind the table, or in the water. */
  sunk?: number;
}

export interface Answer {
  /** A character, or the name of a picture. */
  face: string;
  /** What comes out of it and lands on somebody's head. */
  out: string;
  /** How far below the top of the head it ends. */
  low?: number;
  /** What that one says to it. */
  says: string;
}

/** What a writer says about a level in which strokes are drawn by word of mouth. */
export interface DrawData {
  places: LevelFile['places'];
  record: Partial<LevelRecord> & Pick<LevelRecord, 'levelTitle' | 'winText' | 'loseText'>;
  /** What the tip says before the answer. */
  tip: string;
  winLine: string;
  /** One for each step, then the question; parted by ",". */
  hints: string;
  /** What the reader makes of each hint. */
  says: string[];
  /** On seeing what was drawn: kind words that fit neat writing as well as a scrawl. */
  verdict: string;
  /** When somebody draws a whole picture in one step. */
  enough: string;
  showsProgress: boolean;
  backdrop: string;
  /** The table before the reader and the guest. */
  counter: { light: string; dark: string; rim: string; edge: string };
  /** It is water, with waves in place of gaps between boards. */
  waves?: true;
  /** What is written on; usually a square for one character. */
  sheet?: string;
  /** What lies beside the sheet: pictures with place and width. */
  props: [name: string, x: number, y: number, width: number][];
  reader: Somebody;
  guest: Somebody & {
    begs: string;
    noise: Noise;
    /** Tells the trouble before the first stroke is dictated. */
    isFirst?: boolean;
  };
  /** Who gets what comes out of an answer. */
  taker: 'reader' | 'guest';
  /** How far the taker comes up when all is well. */
  rises?: number;
  /** The picture behind each answer. */
  card: string;
  answers: Record<Letter, Answer>;
  right: Letter;
  /** Colours to choose from; without them there is ink. */
  colours?: string[];
  /** The size of the brush, as a share of the usual one. */
  brush?: number;
}
