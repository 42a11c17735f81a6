import type { Typed } from '../types';

/** A mother sews by the lamp, and her son looks for words. */
export const table: Typed = {
  kind: 'verse',
  name: 'LevelPVB_2',
  title: '孟郊想妈妈了，他写了哪两句？',
  levelTitle: '想妈妈了',
  tip: '妈妈在灯下缝衣服，他像一棵小草',
  winText: '妈妈：诗写得好，秋裤穿了吗？',
  backdrop: 'night-room',
  host: { who: 'woman', voice: 'woman' },
  guest: 'boy',
  opens: '十个字，想到就写！',
  Anser: '谁言寸草心报得三春晖',
  reads: '好孩子，妈妈懂！',
};
