import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'rice-terraces',
  host: { who: 'frog', voice: 'tiny', asks: '呱！数数我！' },
  title: '数一数，青蛙身上有什么？',
  levelTitle: '一只青蛙',
  words: '一 嘴 只 眼睛 腿 一张 青 四条 只 蛙 两',
  sentences: [
    '一只青蛙一张嘴，两只眼睛四条腿',
    '一只青蛙一张嘴，四条腿两只眼睛',
    '一只青蛙，两只眼睛一张嘴，四条腿',
    '一只青蛙，两只眼睛四条腿，一张嘴',
    '一只青蛙，四条腿一张嘴，两只眼睛',
    '一只青蛙，四条腿两只眼睛，一张嘴',
    '青蛙一只，一张嘴，两只眼睛四条腿',
    '一张嘴，两只眼睛四条腿，一只青蛙',
  ],
  tip: '数一数：嘴、眼睛、腿',
  winText: '扑通一声，跳下水！',
  loseText: '青蛙：我的腿长哪儿了？',
};
