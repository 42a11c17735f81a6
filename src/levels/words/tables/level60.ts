/*
 * Gives the data of a poem level: seven of the fourteen tiles make the line, and among the other
 * seven lies 天气预报, part of which `silly` answers.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  script: 'level31',
  place: 'lakeside',
  // For joy it leaps out of the water.
  host: { who: 'swimming-duck', voice: 'tiny', asks: '嘎！水不凉了！', glad: { leapsAs: 'duck' } },
  title: '河水变暖了，诗人是怎么知道的？',
  levelTitle: '谁先知道',
  words: '水 天 气 春 鸭 预 江 知 报 先 说 的 呀 暖',
  sentences: ['春江水暖，鸭先知'],
  silly: { 预报: '宋朝可没有这个！' },
  tip: '嘎嘎叫的那位先下了水',
  winText: '鹅：我也在水里，怎么不问我？',
  loseText: '鸭子：嘎？',
};
