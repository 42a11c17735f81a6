/*
 * Data of a grid with nine lines of a couple's quarrel, from 3 cells (我没事) to 11, 64 in all.
 */
import type { GridData } from './types';

export const grid93: GridData = {
  theme: '小两口拌嘴',
  title: '连出所有情侣拉扯话术',
  levelTitle: '消除吵架对话',
  tip: '没生气的人才不会说没生气',
  winText: '不吵了，一起去吃火锅吧',
  voice: 'girl',
  phrases: `
    你根本就不懂我 我没有在生气 你是不是不爱我了 你自己想想错在哪里了
    行行行都是我错 你变了你以前不是这样的 随便你开心就好 我没事 多喝点热水
  `,
  grid: `
  `,
};
