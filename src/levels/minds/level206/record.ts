/*
 * Holds plain data for the level: places, bundle names and texts. The winning sentence stands both
 * in winText and in winLine.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: [17, 59], rmhj: 9 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_206',
    level: '206',
    gameAloneBundle: 'level206',
    levelType: 1,
    title: '想着你的姓，别说出来',
    levelTitle: '测算姓氏',
    tips: '七块布都要看仔细#布上有你的姓就点“有”，没有就点“没有”，答对七次，猫就知道',
    winText: '算得准吧？小鱼干放桌上！',
    loseText: '谁把我灯关了？',
  },
  winLine: '算得准吧？小鱼干放桌上！',
};
