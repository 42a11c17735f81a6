/*
 * Supplies a nine by nine grid of twelve market cries, called out by a man's voice.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * 走过路过千万不要错过 holds 过 three times; each has its own cell, so the phrase is ten cells long.
 */
export const table: GridData = {
  places: { wgxxl: 6 },
  rules: listening,
  theme: '菜市场的吆喝',
  title: '找到并消除广告词',
  levelTitle: '消除广告',
  tip: '菜市场走一圈，全听见',
  winText: '老板说：下次再来，还送你葱！',
  voice: 'man',
  colour: 'green',
  pictures: ['leafy-green', 'tomato'],
  phrases: `
    走过路过千万不要错过 磨剪子嘞戗菜刀 随便挑随便选 萝卜赛梨辣了换
    大西瓜包熟包甜 热豆腐刚出锅 不甜不要钱 买菜送两根葱 皮薄馅大十八个褶
    自家种的菜没打过药 给您抹个零 最后一筐了
  `,
  grid: `
    磨剪子嘞戗菜刀萝卜
    自家种的菜没打过赛
    大皮大十八个褶药梨
    西薄馅甜买菜送两辣
    瓜包熟包路过走根了
    挑随一后过不要葱换
    便便筐最千万错过锅
    随选了给您抹个零出
    不甜不要钱热豆腐刚
  `,
};
