import type { Typed } from '../types';

/** Whatever the emperor writes, his official likes it. */
export const table: Typed = {
  kind: 'reply',
  name: 'Level_InputReply2',
  title: '今天你当皇帝',
  levelTitle: '第一道圣旨',
  tip: '皇帝说什么，就是什么',
  winText: '皇上圣明！',
  backdrop: 'throne-room',
  host: { who: 'official', voice: 'man' },
  opens: '请皇上写圣旨！',
  asks: '你当皇帝了！第一道圣旨写什么？',
  praise: ['皇上圣明！', '圣旨一到，全国放鞭炮！', '大臣念了三遍，都说好！', '猫也跪下接旨了！'],
};
