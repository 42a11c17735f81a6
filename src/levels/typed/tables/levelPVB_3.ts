import type { Typed } from '../types';

/** The pig of the twelve animals is locked in, and whoever writes the lock lets it out. */
export const table: Typed = {
  kind: 'exact',
  name: 'LevelPVB_3',
  title: '门里关着一头“亥”，是什么字？',
  levelTitle: '门里有亥',
  // Nobody can type a character without knowing how it sounds.
  tip: '念 hé，“隔阂”的那个字',
  winText: '亥：放我出去！',
  loseText: '门：关错了！',
  backdrop: 'farmyard',
  host: { who: 'farmer', voice: 'man' },
  opens: '里面是谁？写出来！',
  answer: '阂',
  reads: '对，隔阂的阂！',
  rebus: ['门', 'pig-face'],
};
