/*
 * Data of a grid with eight chat-up lines; `answerStart` counts from 0, so the answer opens with
 * the third, 今天天气真好.
 */
import type { GridData } from './types';

export const grid228: GridData = {
  theme: '尴尬的搭讪',
  title: '滑动消除尴尬搭讪语录',
  levelTitle: '消除尴尬语录',
  winText: '对方笑了，还回了一句：吃了',
  voice: 'boy',
  answerStart: [2, 0, 1],
  phrases: `
    我不是坏人你别跑 你累不累你在我脑子里跑了一天 今天天气真好 你长得像我同学
    我们是不是在哪见过 请问去你心里的路怎么走 你也等车啊 嗨吃了吗
  `,
  grid: `
  `,
};
