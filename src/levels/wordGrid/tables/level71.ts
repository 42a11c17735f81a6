/*
 * Supplies a nine by nine grid of fifteen sayings of mothers, with a tip of its own.
 */
import { resting } from '../rules';
import type { GridData } from '../types';

/**
 * 100 fills a single cell, so 怎么就没考100分 is seven cells long and the row that holds it still has
 * nine.
 */
export const table: GridData = {
  places: { wgxxl: 22, normal: 33 },
  rules: resting,
  theme: '妈妈的口头禅',
  title: '找出并消除热梗',
  levelTitle: '消除热梗2',
  tip: '全国的妈妈都说这些话',
  winText: '妈妈说：这还差不多，去玩吧！',
  voice: 'woman',
  colour: 'orange',
  pictures: ['woman-cook', 'broom'],
  phrases: `
    把秋裤穿上 几点了还不睡 洗手准备吃饭 我数到三 等你爸回来 怎么就没考100分
    少看手机 快起床 都是为你好 一天到晚就知道玩 作业写完没 给我站住
    你看看别人家的孩子 小孩别插嘴 地我刚拖的
  `,
  grid: `
    我地来回孩小怎么快
    刚等你爸别数我就起
    拖的作业插到洗没床
    是都完写嘴三手考你
    为把没几给少准100看
    你秋了点我看备分看
    好裤还不站手吃子别
    一穿上睡住机饭孩人
    天到晚就知道玩的家
  `,
};
