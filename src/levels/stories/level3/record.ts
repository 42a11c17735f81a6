/*
 * Holds the number, titles, tips and closing lines of level 3 as plain data, with a line for
 * either ending.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 5 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_3',
    level: '3',
    levelType: 3,
    title: '后羿射日',
    levelTitle: '后羿射日',
    tips: '太阳不够怎么行#点击太阳复刻10个，再将羿下半部分拖到日下面进行射箭',
    winText: '再热就不礼貌了！',
    loseText: '热出错觉了？',
  },
  winLine: '再热就不礼貌了！',
  loseLine: '热出错觉了？',
};
