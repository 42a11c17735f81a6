import { plain } from '../rules';
import type { GridData } from '../types';

export const table: GridData = {
  places: { wgxxl: 10 },
  rules: plain,
  theme: '小两口拌嘴',
  title: '找出嘴上说没事的话',
  levelTitle: '嘴硬的话',
  tip: '嘴上说没事，心里有事',
  hard: [5, 1, 4],
  winText: '和好啦！吃哪家火锅，又吵起来了',
  voice: 'girl',
  colour: 'pink',
  pictures: ['angry-face', 'broken-heart'],
  prize: 'pot-of-food',
  phrases: `
    你根本就不懂我 我真的没生气 你是不是不爱我了 你自己想想错在哪里了
    行行行你说得对 你变了你以前不是这样的 随便你开心就好 我没事 多喝点热水
  `,
  grid: `
    你变了你以我真的
    多是不不前的生没
    喝不是是这样气我
    点爱你行行行你没
    热我你根本就说事
    水了随我懂不得对
    自你便你开心就好
    己想想错在哪里了
  `,
};
