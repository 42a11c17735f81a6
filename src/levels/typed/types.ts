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
  /** Those that count. */
  Anser: string;
  /** How many are enough. */
  goal: number;
}
/** The characters of a verse, typed in any order. */
export interface Verse extends Common {
  kind: 'verse';
  Anser: string;
  /** What the host says in the end. */
  reads: string;
}
/** One answer, judged when the keyboard closes. */
export interface Exact extends Common {
  kind: 'exact';
  Anser: string;
  /** What the host says in the end. */
  reads: string;
  /** A character, and the picture of who is in it. */
  rebus: [frame: string, inside: string];
  loseText: string;
}
/** Any answer is right. */
export interface Reply extends Common {
  kind: 'reply';
  asks: string;
  /** What the win page says, one of them. */
  praise: string[];
}

export type Typed = Find | Verse | Exact | Reply;
