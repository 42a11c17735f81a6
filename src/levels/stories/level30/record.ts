/*
 * Plain data for the level: its texts and its place, with a winLine that adds an exclamation mark
 * to winText.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 26 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_30',
    level: '30',
    levelType: 3,
    title: '赶走蚊子，睡个好觉',
    levelTitle: '蚊子',
    tips: '几字缺两条腿，蚊子有的是#把一只蚊子的㐅拖到几上，变成风，再把风里的㐅往下划，吹走一只再划，共三次',
    winText: '蚊子腿也是腿，扇起来真凉快',
    loseText: '谁把我灯关了？',
  },
  winLine: '蚊子腿也是腿，扇起来真凉快！',
};
