/*
 * Data of a grid with twelve market cries of 5 to 10 cells, 81 in all, as many as 9 × 9 holds.
 */
import type { GridData } from './types';

export const grid86: GridData = {
  theme: '菜市场的吆喝',
  title: '找出菜市场的吆喝',
  levelTitle: '消除吆喝',
  tip: '去菜市场走一圈，全都能听到',
  winText: '老板说：下次再来，还送你葱！',
  voice: 'man',
  phrases: `
    走过路过千万不要错过 磨剪子嘞戗菜刀 挑一挑拣一拣 萝卜赛梨辣了换
    大西瓜包熟包甜 热豆腐刚出锅 不甜不要钱 买菜送两根葱 皮薄馅大十八个褶
    自家种的菜没打过药 给您抹个零 最后一筐了
  `,
  grid: `
  `,
};
