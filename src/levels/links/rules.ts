// What differs from one kind of pairs to the next, beside the pairs and the look.
import type { Timer } from '../baseScript/Countdown';
import type { LinkData } from './types';

/**
 * What falls silent first when a clip is tapped or a pair is linked: every sound, the clip that was
 * begun last, every sound if an item is playing and else none, or else the last clip.
 */
export type Hush = 'all' | 'last' | 'allIfPlaying' | 'lastOrAll';

/** Clips by their names in the level's bundle, or "mainSound/…". */
interface DragSounds {
  /** The line appears. */
  pulled?: string;
  /** It comes over an item. */
  over?: string;
  /** Seconds after which that is heard again while it moves on there. */
  again?: number;
  /** It is let go where it began, beside the other column, or on a solved item. */
  home?: string;
  beside?: string;
  solved?: string;
}

export interface LinkRules {
  seconds: number;
  timer: Timer;
  /** The clock waits for no touch. */
  runsAtOnce?: boolean;
  /** Heard once, when the clock shows 4. */
  warning?: string;
  /** It goes on after the last pair. */
  warnsOn?: boolean;
  /** Nobody may touch anything until the host has spoken. */
  opening?: string;

  /** A tap plays what can be heard, chooses it as well, or only chooses. */
  taps: 'play' | 'pair' | 'text';
  /** A solved item still plays. */
  playsOn?: boolean;
  /** What is seen of a clip, that of its pair where an item has none: how long it lasts, how much of it is
   * left, or only a loudspeaker. */
  length?: 'stands' | 'counts' | 'hidden';
  tapHushes?: Hush;
  /** For lines that begin on the left, and on the right. */
  pairHushes?: readonly [left?: Hush, right?: Hush];
  drag: DragSounds;
  /** Heard when a finger comes down on a left item. */
  touched?: string;

  /** Names of the clips of the left items, "*" being the number of the pair. */
  leftClips: string | readonly string[];
  /** Heard when a pair is linked. */
  pairClips?: string;
  /** What comes only when that clip has begun: the line, if it began on the left, or the count. */
  waits?: 'line' | 'count';
  /** The host's remarks belong to their pairs, or tell a story in turn, whatever is linked first. */
  praise?: 'inTurn';

  /** When the time is up, all goes on, falls silent, or ends with a clip before the lose page or under it. */
  timeOut: 'goesOn' | 'hushes' | 'clipFirst' | 'page';
  /** Until it falls silent. */
  hushesAfter?: number;
  /** The clip that has to end before the level is won. */
  winsAfter?: 'pairClip' | 'winClip';
  winDelay?: number;

  /** A new line takes the old one away, and a wrong one costs time. */
  relinks?: boolean;
  /** What an item does while a finger holds a band over it. */
  highlight: keyof typeof highlights;
}

const stretching = (clip: string): DragSounds => ({
  pulled: clip,
  over: 'mainSound/clickWord',
  beside: clip,
});
/** For levels that bring the two clips of their own. */
export const ownSounds = {
  warning: 'sound/daojishi',
  drag: stretching('sound/tuoline'),
} satisfies Partial<LinkRules>;

const common = {
  seconds: 60,
  timer: 'allButAndroid',
  highlight: 'grow',
  leftClips: 'sound/left/*_left',
} satisfies Partial<LinkRules>;
const silentLines = {
  ...common,
  drag: { solved: 'mainSound/error' },
  timeOut: 'goesOn',
  winDelay: 2,
} satisfies Partial<LinkRules>;
const lines = {
  ...common,
  warning: 'mainSound/daojishi',
  drag: stretching('mainSound/tuoline'),
  timeOut: 'clipFirst',
} satisfies Partial<LinkRules>;

const answers = {
  ...lines,
  taps: 'play',
  length: 'stands',
  tapHushes: 'all',
  pairHushes: ['all', 'all'],
  pairClips: 'sound/right/*_right',
  winsAfter: 'pairClip',
  winDelay: 2,
} satisfies Partial<LinkRules>;

export const kinds = {
  /** Words, and lines without a sound. */
  sayings: { ...silentLines, taps: 'text' },
  /** Loudspeakers, and lines without a sound. */
  speakers: {
    ...silentLines,
    taps: 'play',
    length: 'counts',
    tapHushes: 'allIfPlaying',
    pairHushes: ['allIfPlaying', 'allIfPlaying'],
  },
  /** First an item on the left is tapped, then its partner. */
  buttons: {
    ...silentLines,
    drag: {},
    runsAtOnce: true,
    taps: 'pair',
    tapHushes: 'all',
    pairHushes: ['all', 'all'],
    pairClips: 'sound/right/*_right',
  },
  /** Words, and lines that are heard. */
  words: { ...lines, seconds: 45, taps: 'text', pairHushes: [undefined, 'all'], winDelay: 2 },
  /** Loudspeakers, and lines that are heard. */
  riddles: {
    ...lines,
    taps: 'play',
    length: 'counts',
    tapHushes: 'last',
    pairHushes: ['lastOrAll', 'all'],
  },
  /** Loudspeakers, and an answer to each pair. The last one is heard to its end. */
  answers,
  /** Loudspeakers with two clues each, which are heard in turn. */
  clues: {
    ...answers,
    seconds: 200,
    warning: ownSounds.warning,
    warnsOn: true,
    playsOn: true,
    tapHushes: 'last',
    pairHushes: ['last', 'last'],
    waits: 'line',
    highlight: 'bounce',
  },
} satisfies Record<string, LinkRules>;

export const rulesOf = ({ kind, rules }: LinkData): LinkRules => ({ ...kinds[kind], ...rules });

/** Size, and the share of its width by which it leans towards the other side. */
export const highlights = {
  bounce: { scale: 1.1, lean: 0.05, returns: true },
  grow: { scale: 1.07, lean: 0.03, returns: false },
  shift: { scale: 1, lean: 0.08, returns: false },
  shrink: { scale: 0.93, lean: 0, returns: true },
};
