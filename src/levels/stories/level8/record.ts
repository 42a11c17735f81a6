/*
 * Plain data of level 8: its titles, tips and closing lines; it has no loseLine, unlike level 7.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 10 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_8',
    level: '8',
    levelType: 3,
    title: '生病了看大夫',
    levelTitle: '求医',
    tips: '锦旗上的“春”缺三横，“仁”缺两横#将针拖动到大字2次，将大字和夫字的人字部分移动到下方',
    winText: '先扎大夫，果然妙手回春！',
    loseText: '谁把我灯关了？',
  },
  winLine: '先扎大夫，果然妙手回春！',
};
