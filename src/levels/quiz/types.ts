import type { noise } from '../../kit/sounds';
import type { HostData } from '../baseScript/host';

/** A few questions one after the other, and somebody who asks them. */
export interface Quiz {
  /** The prefab. */
  name: string;
  title: string;
  levelTitle: string;
  tip: string;
  winText: string;
  /** What the lose page says of a wrong answer that has no reply of its own. */
  loseText: string;
  backdrop: string;
  host: HostData;
  /** What the host says first. */
  opens: string;
  gate?: Gate;
  /**
   * One line a question: 'question | *right answer → reply | wrong answer → reply'. The reply to the right
   * one is what the host says, that to a wrong one stands on the lose page. Where the question has a blank,
   * "__" stands for a character, and an answer such as ":tooth" is a picture.
   */
  questions: string[];
  /** How it is answered: a button hands the choice in, the tap itself does, or the answer is written
   * into the blank; "quick" has the next question on its way at once; "listen" is about a clip. */
  way: 'submit' | 'tap' | 'fill' | 'quick' | 'listen';
  /** What a recorder plays before each question. */
  clips?: Parameters<typeof noise>[0][];
}

/** Somebody asks who the player is before there are any questions. */
export interface Gate {
  asks: string;
  /** What a sign beside it warns of. */
  sign: string;
  passes: 'Yes' | 'No';
  /** What the host says to the first wrong tap. */
  warns: string;
  loseText: string;
}
