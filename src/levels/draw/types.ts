import type { Voice } from '../../kit/sounds';
import type { LevelFile, LevelRecord } from '../record';

export type Letter = 'A' | 'B' | 'C' | 'D';

/** What a tap on the guest sounds like. */
type Noise = 'hiccup' | 'splash' | 'boing' | 'ghost' | 'effort' | 'cluck';

interface Somebody {
  /** One of the cast, or any picture. */
  who: string;
  voice: Voice;
  /** Grown people are as high as this, all others as wide. */
  size?: number;
  /** How they look when it ends well. */
  mood?: string;
}

export interface Answer {
  /** A character, or the name of a picture. */
  face: string;
  /** What comes out of it and lands on the head of the guest. */
  out: string;
  /** What the guest says to that. */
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
  /** On seeing what was drawn. */
  verdict: string;
  /** When somebody draws a whole picture in one step. */
  enough: string;
  showsProgress: boolean;
  backdrop: string;
  /** The table before the reader and the guest. */
  counter: { light: string; dark: string; rim: string; edge: string };
  /** What lies beside the sheet: pictures with place and width. */
  props: [name: string, x: number, y: number, width: number][];
  reader: Somebody;
  guest: Somebody & { begs: string; noise: Noise };
  /** The picture behind each answer. */
  card: string;
  answers: Record<Letter, Answer>;
  right: Letter;
  /** Colours to choose from; without them there is ink. */
  colours?: string[];
}
