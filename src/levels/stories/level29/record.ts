/*
 * Holds the number, titles, tips and closing lines of level 29 as plain data; winText and winLine
 * carry the same sentence.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 25 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_29',
    level: '29',
    levelType: 3,
    title: '抓住老鼠',
    levelTitle: '捕鼠',
    tips: '猫放假了，夹子藏在套里#把套字的大拖出来，然后按住大的一横往上滑变成夹，再把米拖到夹字上',
    winText: '猫放假，夹子上班！',
    loseText: '谁把我灯关了？',
  },
  winLine: '猫放假，夹子上班！',
};
