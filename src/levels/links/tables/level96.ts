/*
 * Offers nine lesser-known sayings in an old shop, with thirty seconds set in its rules.
 */
import type { LinkData } from '../types';

/**
 * `task` speaks of nine sayings, so that text must change when a pair is added or removed. Even
 * this short `record.tips` makes `tipsOf` fill `tipsView`.
 */
export const table: LinkData = {
  places: { fklyl: 31 },
  record: { gameAloneBundle: undefined, tips: '特殊处理#label96' },
  look: 'market',
  place: 'old-shop',
  host: ['boss', 'man'],
  kind: 'sayings',
  rules: { seconds: 30 },
  title: '这些歇后语，没听过吧',
  levelTitle: '冷门歇后语',
  task: '最后九句，\n一句比一句坏！',
  refusals: ['这笔账，对不上！', '重算！重算！', '算盘珠子都不答应！'],
  winText: '掌柜的笑得算盘都掉了！',
  flies: ['abacus', 'face-with-tears-of-joy'],
  pairs: [
    ['乌龟卖西瓜', '滚的滚爬的爬', '西瓜先到家！', 'watermelon'],
    ['骑自行车去酒吧', '该省省该花花', '锁好车！', 'bicycle'],
    ['赶车不带鞭子', '全靠拍马屁', '马很开心！', 'horse-face'],
    ['石狮子看门', '有眼无珠', '小偷还跟它合影！', 'see-no-evil-monkey'],
    ['三班的小母牛', '不是一般的牛', '一班不服！', 'cow-face'],
    ['屁股后面挂水壶', '有一定的水平', '走路哗哗响！', 'teapot'],
    ['布袋和尚的口袋', '真能装', '作业也装走吧！', 'backpack'],
    ['乌龟找兽医', '憋坏了', '鳖坏了！', 'turtle'],
    ['玉皇大帝放屁', '神气', '神仙都跑了！', 'dashing-away'],
  ],
};
