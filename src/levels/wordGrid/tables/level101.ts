/*
 * Data of a grid with twelve old love stories, 64 cells in 8 × 8.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * 与 and 女 each belong to three phrases. Paths may bend: 孟姜女哭长城 goes right, down, left and then
 * down the first column.
 */
export const table: GridData = {
  places: { wgxxl: 15 },
  rules: { ...listening, winDelay: 2.5 },
  theme: '古人的爱情故事',
  title: '找出古人的爱情故事',
  levelTitle: '消除爱情戏',
  tip: '有情人都在戏台上相会',
  runsOn: true,
  winText: '喜鹊们辛苦了，桥可以拆了',
  voice: 'grandma',
  colour: 'pink',
  pictures: ['butterfly', 'red-heart'],
  phrases: `
    孟姜女哭长城 牛郎织女 白娘子水漫金山寺 梁山伯与祝英台 董永与七仙女 西厢记
    牡丹亭 破镜重圆 嫦娥与后羿 孔雀东南飞 王宝钏苦守寒窑 宝玉初见黛玉
  `,
  grid: `
    王宝钏苦守西厢记
    孟姜牡丹寒破镜重
    哭女宝亭窑英台圆
    长初玉梁山祝孔嫦
    城见郎牛伯与雀娥
    白黛织董七仙东与
    娘玉女永与女南后
    子水漫金山寺飞羿
  `,
};
