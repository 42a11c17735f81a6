import type { Sound, Voice } from '../../kit/sounds';
import type { LevelFile, LevelRecord } from '../record';
import type { LookName } from './looks';
import type { kinds, LinkRules } from './rules';
import type { Side } from './sides';

/**
 * Left, right, what the host remarks when they are linked, or what is then heard, and what then hops
 * along the line: a picture on one of the two does so by itself.
 */
export type Pair = readonly [left: Side, right: Side, says?: string | Sound, hops?: string];

/**
 * What a writer says about a level of pairs. A new level is one file in tables/ that looks like
 * level188.ts; `npm run voices` records what is said, `npm run look -- level188` shows it.
 *
 * - Six to ten pairs. The first three are plain to everybody, two look right with each other's
 *   partner, the last one makes people laugh. Read them aloud from the left and from the right: each
 *   has one partner only.
 * - `icon('dog', '狗')` is a picture, `labelled('dog', '狗')` one with words, `spoken('…', 'man')` a line
 *   to hear and `heard('bark', '汪汪')` a noise; all others are plain words.
 * - Long words break at a `\n`. What is heard can also be read, by who hears nothing: it must not say
 *   the same as its partner (`caption`).
 * - The third text of a pair is short and funny; the host remarks it. Every pair or none has one.
 * - The fourth is a picture that belongs to the joke. All of them fly at the end, unless
 *   `flies` has something better.
 * - The right column is mixed by itself; tip and answer come from the pairs.
 * - `look` is one of looks.ts; the neighbours in the lists have other ones.
 */
export interface LinkData {
  places: LevelFile['places'];
  /** What its record says otherwise than those of other levels. */
  record?: Partial<LevelRecord>;
  differs?: LevelFile['differs'];
  look: LookName;
  /** Another backdrop than that of the look. */
  place?: string;
  /** Somebody else of the cast than the look brings along, with a voice. */
  host?: [who: string, voice: Voice];
  /** Letters that show every stroke, for characters that people have never seen. */
  family?: 'text';
  /** What is linked, and how: one of rules.ts. */
  kind: keyof typeof kinds;
  /** What differs from that. */
  rules?: Partial<LinkRules>;
  title: string;
  /** At most seven characters: the caption in the level menu. */
  levelTitle: string;
  /** What the host asks for at the start. */
  task: string;
  /** What the host says to each pair in turn, where the third of a pair is a noise or nothing. */
  cheers?: readonly string[];
  /** What the host says to wrong partners, one after the other. */
  refusals?: readonly string[];
  /** Where three pairs would say too much. */
  tip?: string;
  /** What the win page and the lose page say. */
  winText: string;
  loseText?: string;
  /** Pictures that fly at the end and lead over to the win line; without them what hopped before. */
  flies?: readonly string[];
  pairs: readonly Pair[];
  /**
   * More that fits together, as left and right in one text, and what the host says to it. Who takes it
   * may run into a dead end, so there is a button to begin anew.
   */
  alsoFits?: Readonly<Record<string, string>>;
}
