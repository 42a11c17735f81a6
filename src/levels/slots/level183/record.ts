/*
 * Plain data that files the level and holds its Chinese texts; in `tips` the place of each part
 * follows the #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 37 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_183',
    level: '183',
    gameAloneBundle: 'level183',
    levelType: 1,
    title: '大厨考试：给公鸡贴标签',
    levelTitle: '公鸡贴标签',
    tips: '把字拖到公鸡身上，放准再松手#头顶鸡冠，脸上鸡嘴，往下脖子和胸脯，身上翅膀，后面尾巴，脚下鸡爪',
    winText: '全贴对了，公鸡保住了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '七个标签全贴对，今天改吃素！',
};
