/*
 * Data of a grid with fifteen sayings of mothers; a number is one cell, so 怎么又不是100分 takes seven.
 */
import type { GridData } from './types';

export const grid71: GridData = {
  theme: '妈妈的口头禅',
  title: '找出并消除热梗',
  levelTitle: '消除热梗2',
  tip: '全国的妈妈都会说这些话',
  winText: '妈妈说：这还差不多，去玩吧！',
  voice: 'woman',
  phrases: `
    把秋裤穿上 几点了还不睡 饭都凉了快来 我数到三 等你爸回来 怎么又不是100分
    手机没收 快起床 都是为你好 一天到晚就知道玩 作业写完没 给我站住
    你看看别人家的孩子 小孩别插嘴 地我刚拖的
  `,
  grid: `
  `,
};
