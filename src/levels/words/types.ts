import type { Voice } from '../../kit/sounds';

/** What a writer says of every level made of words. */
export interface WordsData {
  title: string;
  /** At most seven characters. */
  levelTitle: string;
  /** Stands in columns of ten characters. */
  tip: string;
  winText: string;
  loseText: string;
  /** A backdrop that no other table has. */
  place: string;
  /** Wants the words, and is glad or cross about them. */
  host: {
    /** Somebody of the cast, or a picture. */
    who: string;
    voice: Voice;
    /** What is said at the start. */
    asks: string;
    /** What a person wears today, if not the usual. */
    look?: string;
    /** A picture in the hand of a person; a large one is so many times as wide as usual. */
    holds?: string | [picture: string, times: number];
    /**
     * What changes when the words are right: who it is, also only while it leaps, and what is in the
     * hand.
     */
    glad?: { as?: string; leapsAs?: string; holds?: string };
    size?: number;
    x?: number;
    y?: number;
  };
  /** The names by which script, tiles and slots are known, where they are not the usual ones. */
  script?: string;
  tilePiece?: string;
  slotPiece?: string;
  /** Pictures around the host: place of the lower edge, width, and whose lines come from there. */
  things?: [picture: string, x: number, y: number, width: number, voice?: Voice][];
}

/** Words to put into order. */
export interface OrderData extends WordsData {
  kind: 'order';
  /** As they lie there, with spaces between. */
  words: string;
  /** What the tips answer, where it is not the first sentence. */
  answer?: string;
  /**
   * All that is right, with its marks. What is shorter than all words together leaves some over, and
   * the row ends where it does.
   */
  sentences: (string | Ending)[];
  /** What is said to a wrong row with these words in it, by the host unless there is a voice. */
  silly?: Record<string, string | [text: string, voice: Voice]>;
  /** Words can be taken back one by one. */
  hasUndo?: true;
}

/** A sentence with a last word of its own on the win page. */
export type Ending = [sentence: string, winLine: string];

/** Commas to put into a sentence. */
export interface CommaData extends WordsData {
  kind: 'commas';
  /** As it reads with them. A "/" begins a new line, best where no comma stands. */
  sentence: string;
  /** What comes out of single words in the end, by their numbers. */
  shows: Record<number, string>;
}

/** One comma, and two ways to read the sentence. */
export interface MisreadData extends WordsData {
  kind: 'misread';
  sentence: string;
  misread: string;
}

/** Sayings from which a character has run away. */
export interface RunawayData extends WordsData {
  kind: 'runaways';
  tiles: string;
  /** The saying with whoever is missing in brackets, their picture, and what they say. */
  sayings: [saying: string, picture: string, says: string][];
}

/** A verse with blanks. */
export interface VerseData extends WordsData {
  kind: 'verse';
  /** A "/" ends a line; what stands in brackets is missing (`verses/read.ts`). */
  verse: string;
  /** As they lie there, with spaces between. */
  tiles: string;
  /** How far above the finger a tile is carried. */
  lift: number;
}

/** Idioms in a chain. */
export interface ChainData extends WordsData {
  kind: 'chain';
  /**
   * The tiles of the answer with spaces between, the other tiles, and what the host says to it. The
   * very first tile is given; there are as many tiles in every round.
   */
  rounds: [answer: string, others: string, says: string][];
}

export type LevelData = OrderData | CommaData | MisreadData | RunawayData | VerseData | ChainData;
