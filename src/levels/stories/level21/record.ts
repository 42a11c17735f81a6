/*
 * Plain data for one level: its names and texts, with a hint and the full solution divided by #.
 */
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
    tips: '鹊字里有鸟，也有梯子#把鹊的鸟字旁往右拉开，然后把鸟拖到织上，再把昔的“日”字往下拉开，最后点击牛郎',
    winText: '一年一面，一面胜一年！',
    loseText: '谁把我灯关了？',
  },
  winLine: '一年一面，一面胜一年！',
};
