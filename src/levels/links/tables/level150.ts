import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 1, normal: 32 },
  record: { tips: '特殊处理#label150' },
  differs: { normal: { levelType: 1 } },
  look: 'blackboard',
  family: 'text',
  rules: { seconds: 45 },
  title: '两个字挤成一个字',
  levelTitle: '合体字连线',
  task: '字挤在一起了，\n它是什么意思？',
  winText: '仓颉看了，也要举手提问！',
  pairs: [
    ['歪', '不正', '不正就是歪！'],
    ['孬', '不好', '不好就是孬！'],
    ['甭', '不用', '甭客气，不用谢！'],
    ['嫑', '不要', '不要就是嫑！'],
    ['嘦', '只要', '只要，念叫！'],
    ['巭', '功夫', '功夫到家啦！'],
    ['槑', '呆呆', '呆上加呆，更呆！'],
  ],
};
