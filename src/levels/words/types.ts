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
    /** What changes when the words are right: who it is, and what is in the hand. */
    glad?: { as?: string; holds?: string };
    size?: number;
    x?: number;
    y?: number;
  };
  /** Pictures around the host: place of the lower edge, and width. */
  things?: [picture: string, x: number, y: number, width: number][];
}

/** Words that can also say something else. */
interface Silly {
  /** What people may have in mind who write this, and what the host says to it. */
  silly?: Record<string, string>;
}

/** Words to put into order. */
export interface OrderData extends WordsData, Silly {
  kind: 'order';
  /** As they lie there, with spaces between. */
  words: string;
  /** What the tips answer, where it is not the first sentence. */
  answer?: string;
  /**
   * What reads well, with its marks; the first one is the answer of the tips. What stands between two
   * marks may change its place, and go with any other sentence: "a, b" and "c, d" also allow "d, a".
   * One that is shorter than all words together leaves some over, and the row ends where it does.
   */
  sentences: (string | Ending)[];
  /** Reads well too, but is not what is asked for. */
  others?: string[];
}

/** A sentence with a last word of its own on the win page. */
export type Ending = [sentence: string, winLine: string];

/** Commas to put into a sentence. */
export interface CommaData extends WordsData {
  kind: 'commas';
  /** As it reads with them. A "/" begins a new line, best where no comma stands. */
  sentence: string;
  /** As many commas in other places that read well too. */
  others?: string[];
}

export type Things = NonNullable<WordsData['things']>;

/** One comma, and two ways to read the sentence. */
export interface MisreadData extends WordsData {
  kind: 'misread';
  sentence: string;
  misread: string;
  /** What each of them means: pictures from the middle of a bubble. */
  shows: { sentence: Things; misread: Things };
}

/** Sayings from which a character has run away. */
export interface RunawayData extends WordsData {
  kind: 'runaways';
  tiles: string;
  /** The saying with whoever is missing in brackets, their picture, and what they say. */
  sayings: [saying: string, picture: string, says: string][];
}

/** A verse with blanks. */
export interface VerseData extends WordsData, Silly {
  kind: 'verse';
  /** A "/" ends a line; what stands in one pair of brackets is missing, and is one tile. */
  verse: string;
  /** As they lie there, with spaces between. */
  tiles: string;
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
