/*
 * Data of a grid with twelve cries from loudspeakers and trains; their lengths add up to 81 cells,
 * enough for 9 × 9.
 */
import type { GridData } from './types';

export const grid87: GridData = {
  theme: '大喇叭和火车上的吆喝',
  title: '找出大街上的吆喝',
  levelTitle: '消除吆喝2',
  tip: '大喇叭里喊的，火车上也在喊',
  winText: '喇叭没电了，耳朵歇一会儿吧',
  voice: 'man',
  phrases: `
    清仓甩卖最后三天 瞧一瞧看一看 来把脚收一下 花生瓜子矿泉水 啤酒饮料方便面
    冰棍儿败火 错过等一年 全场两元买啥都两元 旧手机换不锈钢盆 收冰箱彩电洗衣机
    买到就是赚到 专治疑难杂症
  `,
  grid: `
  `,
};
