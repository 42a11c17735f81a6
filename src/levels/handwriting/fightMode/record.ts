/*
 * Holds the names, numbers and texts of the level as plain data; handwritingMode.Init puts its own
 * tips in place.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    mode: 5,
    bundleName: 'fightMode',
    name: 'fightMode',
    level: 'WDN_4',
    levelType: 1,
    title: '每次添一笔，变出许多字',
    levelTitle: '一笔叫帮手',
    tips: '上下左右，都能添一笔#写对一笔，就来一个帮手',
    winText: '字多力量大！',
    loseText: '谁把我灯关了？',
  },
  winLine: '字多力量大！',
};
