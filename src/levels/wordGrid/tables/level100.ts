/*
 * Data of a grid with eight ways to say that it pours, 64 cells in 8 × 8.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * `winDelay` has to follow the spread, or the 1 of `listening` would win over 2.5. The sun
 * replaces the first picture as the prize.
 */
export const table: GridData = {
  places: { wgxxl: 14 },
  rules: { ...listening, winDelay: 2.5 },
  theme: '雨下得有多大',
  title: '如何形容雨下很大',
  levelTitle: '雨下很大',
  tip: '雨有多大，全凭一张嘴',
  runsOn: true,
  winText: '天晴了！记得把伞还给龙王',
  voice: 'boy',
  colour: 'blue',
  pictures: ['cloud-with-rain', 'umbrella'],
  prize: 'sun-behind-small-cloud',
  phrases: `
    鸭子都嫌水太多 老天爷忘关水龙头 公交车都改成公交船 龙王爷今天打翻洗脚盆
    伞都淋感冒了 屋漏偏逢连夜雨 出门一秒变落汤鸡 小鱼在马路上等红灯
  `,
  grid: `
    屋鸭子鱼小公交车
    漏嫌都在马老天都
    偏水今天路上爷改
    逢太爷打翻等忘成
    连多王脚洗红关公
    夜雨龙盆了灯水交
    伞都淋感冒头龙船
    出门一秒变落汤鸡
  `,
};
