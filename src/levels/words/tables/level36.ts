/*
 * Gives the data of the frog rhyme: its first two sentences have one order and differ in commas
 * only; 只 lies there twice, for frog and eyes.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'rice-terraces',
  host: { who: 'frog-with-legs', voice: 'tiny', asks: '呱！数数我！' },
  title: '数一数，青蛙身上有什么？',
  levelTitle: '一只青蛙',
  words: '一 嘴 只 眼睛 腿 一张 青 四条 只 蛙 两',
  sentences: [
    '一只青蛙一张嘴，两只眼睛四条腿',
    '一只青蛙，一张嘴，两只眼睛，四条腿',
    '青蛙一只，嘴一张，眼睛两只，腿四条',
  ],
  silly: {
    '两只青蛙，一只眼睛': '我哪有这么怪？',
    两只青蛙: '我数来数去，就一只！',
    一只眼睛: '另一只呢？',
  },
  tip: '数一数：嘴、眼睛、腿',
  winText: '扑通一声，跳下水！',
  loseText: '青蛙：我的腿长哪儿了？',
};
