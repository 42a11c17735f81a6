import type { HostData } from '../baseScript/host';

interface Common {
  /** The prefab. */
  name: string;
  title: string;
  levelTitle: string;
  tip: string;
  winText: string;
  loseText?: string;
  backdrop: string;
  /** Reads what is written. */
  host: HostData;
  /** Somebody of the cast who stands beside. */
  guest?: string;
  /** What the host says first. */
  opens: string;
}

/** Characters hidden in a word, typed in any order. */
export interface Find extends Common {
  kind: 'find';
  word: string;
  /** What is read out of it at once; of these the host asks for one when nobody goes on. */
  hides: string;
  /**
   * What else can be put together of its parts, each with some strokes less, as far as people type it.
   * Where it is in doubt, it is in.
   */
  also: string;
  /** How many are enough. */
  goal: number;
}
/** The characters of a verse, typed in any order. */
export interface Verse extends Common {
  kind: 'verse';
  answer: string;
  /** What the host says in the end. */
  reads: string;
}
/** One answer. A wrong one is judged after a short rest, and the first ones cost nothing. */
export interface Exact extends Common {
  kind: 'exact';
  answer: string;
  /** What the host says in the end. */
  reads: string;
  /** A character, and the picture of who is in it. */
  rebus: [frame: string, inside: string];
  loseText: string;
  /** What the host says to some wrong characters, and to any other, one after the other. */
  wrong: Record<string, string>;
  hints: string[];
}
/** Any answer is right. */
export interface Reply extends Common {
  kind: 'reply';
  asks: string;
  /** What the win page says, one of them. */
  praise: string[];
  /**
   * What the host says to a reply with one of these words, and to one that denies them; the last one has
   * none and fits all.
   */
  hears: [words: string, says: string, denied?: string][];
  unkind: {
    words: string;
    /** With one of these it was meant well. */
    unless: string;
    /** What the host asks first, if anything. */
    asks?: string;
    /** What the host says to it in the end, and the win page. */
    says: string;
    ends: string;
  };
}

export type Typed = Find | Verse | Exact | Reply;
