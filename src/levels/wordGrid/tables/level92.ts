/*
 * Supplies an eight by eight grid of eight lines of Zhang Fei.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * biang fills one cell, which makes the last phrase ten cells long. 大哥 is the shortest with two.
 */
export const table: GridData = {
  places: { wgxxl: 9 },
  rules: listening,
  theme: '张飞的大嗓门',
  title: '连出张飞的所有名台词',
  levelTitle: '消除张飞台词',
  tip: '三兄弟里嗓门最大那位',
  winText: '长坂桥说：求你小点声，我要断了',
  voice: 'hero',
  colour: 'purple',
  pictures: ['horse', 'crossed-swords'],
  phrases: `
    谁敢与俺大战三百回合 燕人张翼德在此 三姓家奴休走张飞在此 大丈夫不与国家出力
    害民贼认得我么 只愿同年同月同日死 大哥 打完这一仗俺请吃biang面
  `,
  grid: `
    大哥么燕人大俺谁
    民贼我三张战与敢
    害认得姓翼三百回
    打俺请家德在此合
    完仗吃奴休走张飞
    这一biang面力出家在
    只大丈夫不与国此
    愿同年同月同日死
  `,
};
