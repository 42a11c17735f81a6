import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 20 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_21',
    level: '21',
    levelType: 3,
    title: '让牛郎织女相见',
    levelTitle: '七夕',
    tips: '鹊字里有鸟，也有梯子#把鹊的鸟往右拉到织上，再把昔的日往下拉开，最后点牛郎',
    winText: '一年一面，一面胜一年！',
    loseText: '桥还没织好，一脚踩空啦！',
  },
  winLine: '一年一面，一面胜一年！',
};
