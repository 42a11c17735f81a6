import type { Voice } from '../../kit/sounds';
import type { LevelFile, LevelRecord } from '../record';
import type { Cast } from './cast';
import type { Page } from './wheels';

/** A drawn scene: where it is, who is there, and what is said. */
export interface Panel {
  /** A backdrop of the kit. */
  place: string;
  /** How much of the place is seen; 1 is half its width. */
  zoom?: number;
  /** How far the place is moved up. */
  up?: number;
  who: readonly Cast[];
  /** Nobody sees it at first. */
  later?: boolean;
  /** In a bubble over the place from the middle of the panel where its speaker stands. */
  says?: readonly [x: number, words: string, voice?: Voice];
}

/**
 * A comic strip whose last sentence is turned together on wheels. Write the whole strip first and read
 * it aloud, then cut the sentence into wheels; every word of a wheel should fit several others.
 */
export interface WheelData {
  places: LevelFile['places'];
  record?: Partial<LevelRecord>;
  /** The colour of the page behind the strip. */
  page: Page;
  title: string;
  /** At most seven characters: the caption in the level menu. */
  levelTitle: string;
  /** Stands in columns of ten characters. */
  tip: string;
  winText: string;
  /** What the last panel asks for until a sentence stands there, and who asks. */
  wants: string;
  asks: Voice;
  panels: readonly [Panel, Panel, Panel];
  /** Where the third panel's speaker stands, from its middle. */
  speaker: number;
  /** What stands in the bubble before a sentence does. */
  blank: string;
  /** The words of each wheel with spaces between; the first ones show at the start. */
  wheels: readonly string[];
  /** Each sentence with the number of its reply, and what is said there if that differs. */
  sentences: readonly (readonly [sentence: string, reply: number, says?: string])[];
  /** Places of the right ones in the list of sentences. */
  right: readonly number[];
  replies: readonly Panel[];
  /** Names are rated: how many stars each of the sentences gets, and behind a board that slides away. */
  stars?: readonly number[];
  /** The reply to a sentence that nobody thought of. */
  other: readonly [reply: number, says?: string];
}
