/*
 * Supplies a grid of eight columns and nine rows with twelve declarations of love.
 */
import { flowing } from '../rules';
import type { GridData } from '../types';

/**
 * Ten phrases of five characters, one of nine and one of thirteen make exactly the 72 cells.
 */
export const table: GridData = {
  places: { wgxxl: 18, normal: 40 },
  record: { gameAloneBundle: 'level194', levelType: 1 },
  rules: flowing,
  theme: '过日子的情话',
  title: '深情告白消除',
  levelTitle: '深情告白消除',
  winText: '她说：我愿意。先去把碗洗了',
  voice: 'man',
  colour: 'pink',
  pictures: ['bouquet', 'love-letter'],
  phrases: `
    嫁给我好吗 陪你到白头 和我在一起 工资全上交 碗以后我洗 下雨我接你
    吵架我认错 想你睡不着 心里只有你 越看越喜欢 西瓜最甜那口留给你
    等老了我们一起坐门口晒太阳
  `,
  grid: `
    西瓜最甜那口我们
    碗我雨下你留了一
    以接里只有给老起
    后你心架吵你等坐
    我想越我认错陪门
    洗你看欢和我你口
    工睡越喜一在到晒
    资不着嫁起头白太
    全上交给我好吗阳
  `,
};
