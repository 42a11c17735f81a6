/*
 * Supplies an eight by eight grid of fourteen childhood games that is played without speech.
 */
import { resting } from '../rules';
import type { GridData } from '../types';

/**
 * silent keeps a found phrase from ringing, and rest 0 lets the grid listen again at the verdict.
 */
export const table: GridData = {
  places: { wgxxl: 2 },
  rules: { ...resting, rest: 0, silent: true },
  theme: '小时候的游戏',
  title: '找出并消除小游戏',
  levelTitle: '消除小游戏',
  tip: '小时候在楼下玩的游戏',
  winText: '你妈妈喊你回家吃饭啦！',
  colour: 'blue',
  pictures: ['kite', 'yo-yo'],
  phrases: `
    一二三木头人 击鼓传花 两人三足 老鹰捉小鸡 石头剪刀布 猫捉老鼠 真心话大冒险
    老狼几点了 你比我猜 跳橡皮筋 弹玻璃球 折纸飞机 蒙眼贴鼻子 成语接龙
  `,
  grid: `
    猫捉老鼠真心话大
    你一弹老点了险冒
    比二玻狼几蒙眼贴
    我三璃成老击子鼻
    猜木球语鹰鼓剪头
    折头跳接捉传刀石
    纸人橡龙小花布足
    飞机皮筋鸡两人三
  `,
};
