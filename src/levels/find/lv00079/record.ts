/*
 * Holds the level's texts and settings as plain data; its tips give a winning order: switch, then
 * ticket, and fridge before hammer.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 2, rmhj: 45 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'lv00079',
    level: '79',
    gameAloneBundle: 'lv00079',
    levelType: 1,
    title: '卖掉家里的东西，凑够六十万彩礼',
    levelTitle: '凑彩礼',
    tips: '彩票要赶上电视开奖才值钱#1.按绿开关开电视，再点彩票卖掉 2.卖掉冰箱，用锤子砸开下面的砖，找到房产证 3.剩下的全卖掉',
    winText: '六十万，凑齐啦！',
    loseText: '还差一点点，丈母娘又坐下啦！',
  },
  winLine: '丈母娘：钱你们留着，常回家吃饭！',
};
