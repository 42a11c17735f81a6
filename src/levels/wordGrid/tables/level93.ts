/*
 * Supplies an eight by eight grid of nine lines from a couple's quarrel.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * 我 and 你 stand in so many cells that others lists the short sentences which they could form by
 * chance.
 */
export const table: GridData = {
  places: { wgxxl: 10 },
  rules: listening,
  theme: '小两口拌嘴',
  title: '连出所有情侣拉扯话术',
  levelTitle: '消除吵架对话',
  tip: '嘴上说没事，心里有事',
  winText: '和好啦！吃哪家火锅，又吵起来了',
  voice: 'girl',
  colour: 'pink',
  pictures: ['angry-face', 'broken-heart'],
  prize: 'pot-of-food',
  phrases: `
    你根本就不懂我 我真的没生气 你是不是不爱我了 你自己想想错在哪里了
    行行行你说得对 你变了你以前不是这样的 随便你开心就好 我没事 多喝点热水
  `,
  others: '我爱你 你爱我 我想你 你懂我 我懂你',
  grid: `
    我真己想想错我你
    行的自喝多在没变
    行没你点你哪事了
    行生水热根里了你
    你气随你本不前以
    说你便是就是这样
    得开心不不懂我的
    对好就是不爱我了
  `,
};
