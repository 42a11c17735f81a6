import type { CommaData } from '../types';

export const table: CommaData = {
  kind: 'commas',
  place: 'night-room',
  host: { who: 'boy', voice: 'boy', asks: '困困困……谁困？' },
  things: [['zzz', 120, 0, 80]],
  title: '放两个逗号，让他说清楚',
  levelTitle: '困不困',
  sentence: '你还/困不困，困，那去睡吧',
  others: [
    '你还困不，困困，那去睡吧',
    '你还困不困，困那，去睡吧',
    '你还困不困困，那，去睡吧',
    '你，还困不困，困那去睡吧',
  ],
  tip: '先问，再答，再劝',
  winText: '枕头：我等你半天了！',
  loseText: '越念越困！',
};
