import type { Typed } from '../types';

/** The pig of the twelve animals is locked in, and whoever writes the lock lets it out. */
export const table: Typed = {
  kind: 'exact',
  name: 'LevelPVB_3',
  title: '门里关着一头“亥”，是什么字？',
  levelTitle: '门里有亥',
  // Nobody can type a character without knowing how it sounds.
  tip: '念起来像“和”，打出来挑一挑',
  winText: '农夫：原来是你在叫门！',
  loseText: '门：关错了！',
  backdrop: 'farmyard',
  host: { who: 'farmer', voice: 'man' },
  opens: '门和亥，合成一个字！',
  Anser: '阂',
  reads: '对，隔阂的阂！',
  rebus: ['门', 'pig-face'],
};
