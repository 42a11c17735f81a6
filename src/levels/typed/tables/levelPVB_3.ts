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
  answer: '阂',
  reads: '对，隔阂的阂！',
  wrong: {
    猪: '对，是猪！它叫“亥”！',
    豚: '对，是猪！它叫“亥”！',
    亥: '亥在门里面，合起来！',
    门: '门里还有亥，合起来！',
    闭: '门关好了，亥还在里面！',
    闹: '是挺闹的！可里面是亥！',
    骇: '不是马，是门！',
    孩: '不是孩子，是门！',
  },
  hints: ['门在外，亥在里！', '念起来像“和”！', '“隔阂”的那个字！'],
  rebus: ['门', 'pig-face'],
};
