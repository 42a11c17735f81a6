/*
 * Plain data for the level: its names, title, hints and closing lines; # stands between the two
 * hints.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    mode: 6,
    bundleName: 'oneCharMode',
    name: 'oneCharMode',
    level: 'WDN_4',
    levelType: 1,
    title: '添一笔，变成另一个字',
    levelTitle: '一笔变字',
    tips: '少的那一笔，就在它旁边#写对一笔，它就活了',
    winText: '先生，您的字活啦！',
    loseText: '谁把我灯关了？',
  },
  winLine: '先生，您的字活啦！',
};
