/*
 * Data of a grid with eight lines of Zhang Fei, from two cells to ten; `biang` counts as one cell.
 */
import type { GridData } from './types';

export const grid92: GridData = {
  theme: '张飞的大嗓门',
  title: '找出张飞喊过的话',
  levelTitle: '消除张飞台词',
  tip: '桃园三兄弟里，嗓门最大的那位',
  winText: '长坂桥说：求你小点声，我要断了',
  voice: 'hero',
  phrases: `
    谁敢与俺大战三百回合 燕人张翼德在此 三姓家奴休走张飞在此 大丈夫不与国家出力
    害民贼认得我么 只愿同年同月同日死 大哥 打完这一仗俺请吃biang面
  `,
  grid: `
  `,
};
