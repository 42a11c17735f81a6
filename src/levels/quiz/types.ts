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
  /** What the lose page says of a wrong answer, unless the question has words of its own. */
  loseText: string;
  backdrop: string;
  host: HostData;
  /** What the host says first. */
  opens: string;
  gate?: Gate;
  /**
   * One line a question: 'question | *right answer → reply | wrong answer → reply'. The reply to the right
   * one is what the host says, that to a wrong one stands on the lose page. Where the question has a blank,
   * "__" stands for a character, an answer such as ":tooth" is a picture, and the host says both replies.
   */
  questions: string[];
  /** How it is answered: a button hands the choice in, the tap itself does, or the answer is written
   * into the blank; "quick" has the next question on its way at once; "listen" is about a clip. */
  way: 'submit' | 'tap' | 'fill' | 'quick' | 'listen';
  /** Seconds between two questions in which nothing is seen. */
  pause?: number;
  /** What a recorder plays before each question. */
  clips?: Clip[];
}

/** Somebody asks who the player is before there are any questions. */
export interface Gate {
  asks: string;
  /** What a sign beside it warns of. */
  sign: string;
  passes: 'Yes' | 'No';
  loseText: string;
}

/** What a question is about, and the question as it is spoken, by their names in the folder "sound". */
export interface Clip {
  noise: Parameters<typeof noise>[0];
  TSoundName: string;
  /** Seconds of the clip. */
  TTime: number;
  QsoundName: string;
  /** Seconds of the spoken question. */
  QTime: number;
}
