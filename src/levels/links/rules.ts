// What differs from one level of pairs to the next, beside the pairs and the look.
import type { Timer } from '../baseScript/Countdown';

export interface LinkRules {
  /** What the host advises: to draw a band, or to tap one and then its partner. Both always work. */
  gesture: 'pull' | 'tap';
  seconds: number;
  timer: Timer;
  /** What ends a lost level: the lose page at once, or after the lose clip. */
  timeOut: 'atOnce' | 'afterClip';
  /** The third texts belong to their pairs, or tell a story in turn, whatever is linked first. */
  praise: 'ofPair' | 'inTurn';
  /** Who links anew needs no button to begin again; a wrong line costs time. */
  relinks?: boolean;
  /** What an item does while a finger holds a band over it. */
  highlight: keyof typeof highlights;
}

export const usual: LinkRules = {
  gesture: 'pull',
  seconds: 60,
  timer: 'allButAndroid',
  timeOut: 'afterClip',
  praise: 'ofPair',
  highlight: 'grow',
};

/** Size, and the share of its width by which it leans towards the other side. */
export const highlights = {
  bounce: { scale: 1.1, lean: 0.05, returns: true },
  grow: { scale: 1.07, lean: 0.03, returns: false },
  shift: { scale: 1, lean: 0.08, returns: false },
  shrink: { scale: 0.93, lean: 0, returns: true },
};
