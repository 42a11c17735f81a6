/*
 * Data of a grid with nine old nursery songs, 64 cells in 8 × 8.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * A path uses no cell twice, so 炒萝卜炒萝卜切切切 needs each character anew: it runs leftwards in the
 * second row, then up and rightwards in the first.
 */
export const table: GridData = {
  places: { wgxxl: 19, normal: 45 },
  rules: { ...listening, winDelay: 2.5 },
  theme: '老歌谣',
  title: '找出奶奶哼过的歌',
  levelTitle: '奶奶哼的歌',
  tip: '小时候奶奶抱着你哼过',
  runsOn: true,
  winText: '奶奶说：再唱一个就吃饭',
  voice: 'grandma',
  colour: 'orange',
  pictures: ['radio', 'musical-notes'],
  phrases: `
    好一朵美丽的茉莉花 小白菜呀地里黄 炒萝卜炒萝卜切切切 小老鼠上灯台
    排排坐吃果果 拉大锯扯大锯 月儿弯弯照九州 小白兔白又白 摇啊摇摇到外婆桥
  `,
  grid: `
    一朵炒萝卜切切切
    好美卜萝炒月儿弯
    拉丽排排州九照弯
    大的坐啊摇摇白兔
    锯茉吃摇外到小白
    扯莉果小婆桥白又
    大花果老鼠上灯台
    锯小白菜呀地里黄
  `,
};
