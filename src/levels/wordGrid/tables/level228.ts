/*
 * Supplies an eight by eight grid of eight awkward opening lines.
 */
import { flowing } from '../rules';
import type { GridData } from '../types';

/**
 * answerStart puts 今天天气真好 first in the answer, then the phrases 0 and 1. The tip is made of these
 * three, as none is written here.
 */
export const table: GridData = {
  places: { normal: 78, rmhj: 30 },
  record: { gameAloneBundle: 'level228', levelType: 1 },
  rules: flowing,
  theme: '尴尬的搭讪',
  title: '滑动消除尴尬搭讪语录',
  levelTitle: '消除尴尬语录',
  winText: '对方笑了，还回了一句：吃了',
  voice: 'boy',
  colour: 'pink',
  pictures: ['see-no-evil-monkey', 'rose'],
  answerStart: [2, 0, 1],
  phrases: `
    我不是坏人你别跑 你累不累你在我脑子里跑了一天 今天天气真好 你长得像我同学
    我们是不是在哪见过 请问去你心里的路怎么走 你也等车啊 嗨吃了吗
  `,
  grid: `
    问去你心里的你今
    请我们是不路长天
    累你人你是怎得天
    不我坏别在么像气
    累不是跑哪走我真
    你在吃嗨见学同好
    脑我了吗过你也等
    子里跑了一天啊车
  `,
};
