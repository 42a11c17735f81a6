/*
 * Supplies a nine by nine grid of twelve cries from loudspeakers and trains.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * 瞧一瞧看一看 needs two cells each of 瞧, 一 and 看, for a character that comes twice is not shared.
 */
export const table: GridData = {
  places: { wgxxl: 7 },
  rules: listening,
  theme: '大喇叭和火车上的吆喝',
  title: '找到并消除广告词',
  levelTitle: '消除广告2',
  tip: '喇叭里喊，火车上也喊',
  winText: '喇叭没电了，耳朵歇一会儿吧',
  voice: 'man',
  colour: 'blue',
  pictures: ['loudspeaker', 'locomotive'],
  phrases: `
    清仓甩卖最后三天 瞧一瞧看一看 来把脚收一下 花生瓜子矿泉水 啤酒饮料方便面
    冰棍儿败火 错过等一年 全场两元买啥都两元 旧手机换不锈钢盆 收冰箱彩电洗衣机
    买到就是赚到 专治疑难杂症
  `,
  grid: `
    啤错过等一年来把脚
    酒方便冰箱彩电洗收
    饮料面收买啥机衣一
    瞧全场两元都旧手下
    一清买到就两元机冰
    瞧仓甩卖是赚到换棍
    看治专最生瓜盆不儿
    一疑难后花子钢锈败
    看症杂三天矿泉水火
  `,
};
