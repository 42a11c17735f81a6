/*
 * Plain data that files the level and holds its Chinese texts; in `tips` the six names follow the
 * # in finishing order.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_181',
    level: '181',
    gameAloneBundle: 'level181',
    levelType: 1,
    title: '生肖赛跑结束了，按名次排好前六名',
    levelTitle: '生肖赛跑',
    tips: '老鼠坐在牛背上，到终点一跳……还有一位根本没跑#鼠、牛、虎、兔、龙、蛇',
    winText: '猫醒了，可惜名额满了',
    loseText: '奖牌发错了，得重跑一圈！',
  },
  winLine: '猫：老鼠呢？说好叫我起床的！',
  hero: 'cat',
};
