/*
 * Holds plain data for the level: places, bundle names and texts. The winning sentence stands
 * twice, in winText and in winLine.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 6 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'Level_13',
    level: '13',
    gameAloneBundle: 'lv00013',
    levelType: 1,
    title: '小鸟知道你姓什么',
    levelTitle: '猜姓氏',
    tips: '七张纸都要看仔细#纸上有你的姓就点“有”，没有就点“没有”，答对七次，小鸟就知道',
    winText: '小鸟：姓猜对了，瓜子呢？',
    loseText: '谁把我灯关了？',
  },
  winLine: '小鸟：姓猜对了，瓜子呢？',
};
