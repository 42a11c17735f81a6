/*
 * Supplies an eight by eight grid of seven film lines, with a longer wait before the win page.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * With runsOn the answer has no blanks, so only the numbers part its phrases.
 */
export const table: GridData = {
  places: { wgxxl: 12 },
  rules: { ...listening, winDelay: 2.5 },
  theme: '电影里总有人说的话',
  title: '找到并消除电影台词',
  levelTitle: '消除台词2',
  tip: '一听就知道是在演电影',
  runsOn: true,
  winText: '全剧终，爆米花正好吃完',
  voice: 'hero',
  colour: 'blue',
  pictures: ['clapper-board', 'popcorn'],
  phrases: `
    剪红线还是剪蓝线快说 一个好消息一个坏消息先听哪一个 你已经被我们包围了
    干完这一票我就不干了 小心身后 你先走别管我快走 原来凶手就是管家
  `,
  grid: `
    已你一个好消息一
    经剪你先走别管个
    被红是剪蓝线我坏
    我线还小心快快消
    们包围了身说走息
    就不干了后是管先
    我票一凶手就家听
    干完这来原个一哪
  `,
};
