/*
 * Supplies a nine by nine grid of twelve lines from costume dramas under the plain listening
 * rules.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * These rules are not capped here: a swipe that ends one cell too far doesn't find its phrase.
 */
export const table: GridData = {
  places: { wgxxl: 5 },
  rules: listening,
  theme: '古装戏里人人会说的话',
  title: '找出古装剧的老台词',
  levelTitle: '消除台词',
  tip: '古装剧里人人都这么说',
  winText: '圣旨到：准你过关，钦此！',
  voice: 'hero',
  colour: 'red',
  pictures: ['crown', 'dagger'],
  phrases: `
    刀下留人 此地不宜久留 有事启奏无事退朝 客官打尖还是住店 来人给我拿下
    吾皇万岁万万岁 此山是我开 拖出去重打二十大板 奉天承运皇帝诏曰 天堂有路你不走
    本宫乏了退下吧 老臣罪该万死
  `,
  grid: `
    吾皇万万岁来人给我
    出拖岁万有刀下留拿
    去老地不事退朝人下
    重臣此宜启事奉天承
    打罪客久奏无乏了运
    二该官留此山宫退皇
    十万打尖还是本下帝
    大死店住是我开吧诏
    板天堂有路你不走曰
  `,
};
