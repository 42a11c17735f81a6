/*
 * Plain data that files the level and holds its Chinese texts; in `tips` the four plans are listed
 * after the #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: [55, 62], rmhj: 12 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_209',
    level: '209',
    gameAloneBundle: 'level209',
    levelType: 1,
    title: '妈妈喊写作业，快用三十六计',
    levelTitle: '三十六计',
    tips: '三十六计里挑四计，有三计带“计”字#1.美人计 2.空城计 3.欲擒故纵 4.走为上计',
    winText: '四计用完，作业一个字没少！',
    loseText: '谁把我灯关了？',
  },
  winLine: '四条妙计用完，作业一个字没少！',
};
