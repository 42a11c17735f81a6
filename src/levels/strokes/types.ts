import type { Voice } from '../../kit/sounds';
import type { LevelFile, LevelRecord } from '../record';

/** What a writer says about a character that hides others. */
export interface StrokeData {
  places: LevelFile['places'];
  /** What its record says otherwise than those of the others. */
  record?: Partial<LevelRecord>;
  /**
   * How strokes are taken. "swiped": a tap takes one or gives it back, a swipe takes several. All others
   * stay taken until all are cleared: "pressed" like a button, "touched" as soon as the finger comes down,
   * "followed" also when it moves on.
   */
  play: 'swiped' | 'pressed' | 'touched' | 'followed';
  /** Whoever has found one can go on at once. */
  neverRests?: boolean;
  /** Names that are fixed: of the node with the parts, of each part before its number, and of its class. */
  names: { parts: string; part: string; piece: string };
  clips: {
    /** A part is taken or given back, or all are cleared. */
    click: string;
    /** Nothing is taken. */
    none?: string;
    /** It is not heard again within two seconds. */
    saysNoneOnce?: boolean;
  };
  /** How a character is read is shown when it is found, with tones or without. */
  pinyin?: 'tones' | 'plain';
  character: string;
  /** What is drawn, where that is more than the character. */
  outline?: string;
  /** How many are wanted, and so how many places the board has. */
  goal: number;
  title: string;
  /** The answer: all that can be found. */
  answer: string;
  winText: string;
  /** What the win page says, where that is not `winText`. */
  winLine?: string;
  loseText?: string;
  /**
   * The parts in their order, each a stroke or what lies between two hundredths of its way:
   * '2' or '1:0-61'. Strokes count from 0 in writing order. `npx tsx art/strokes/build.ts` measures
   * where they run.
   */
  cuts: string;
  /**
   * Each hidden character and the groups of parts that write it, counted from 1: '八: 5 6 | 15 16'.
   * The first group is how it looks on the board.
   */
  hides: string;
  backdrop: string;
  /** Of the big character. */
  ink: string;
  /** The line around it, where that is not white. */
  rim?: string;
  /** How much heavier its strokes are than written; dense characters stay slim. */
  weight?: number;
  /** Of the strokes that are taken. */
  taken: string;
  /** Of those that were found. */
  found?: string;
  board: 'wood' | 'bamboo' | 'stone' | 'chalk' | 'cloth' | 'gold';
  /** The side of the square in which the character is written, and its middle. */
  square: [side: number, x: number, y: number];
  /**
   * Reads aloud what was found: a picture, or somebody of the cast. Where the big character leaves
   * little room for a bubble, that is narrow.
   */
  reader: {
    who: string;
    voice: Voice;
    size: number;
    x: number;
    eats?: string;
    isCramped?: boolean;
  };
  /** What the reader says first, of selections that write nothing, and at the end. */
  lines: { opens: string; misses: string[]; wins: string };
  /** Pictures that come out one after the other while the board fills: place and width. */
  treats?: { picture: string; at: [x: number, y: number, width: number][] };
}
