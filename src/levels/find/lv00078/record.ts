/*
 * Holds the level's entry and its texts; what follows the # in `tips` is the key of the picture
 * drawn in art.ts.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 1, rmhj: 44 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'lv00078',
    level: '78',
    gameAloneBundle: 'lv00078',
    levelType: 1,
    title: '卖掉家里的东西，还清一万块',
    levelTitle: '还房租',
    tips: '扇子题了字才值钱，地板下面有宝贝#Img/tips/lv00078answer',
    winText: '一万块，一分不少！',
    loseText: '还差一点点，房东太太不走啦！',
  },
  winLine: '房东太太：还清了？那下个月涨房租！',
  hero: 'baozupo',
};
