/*
 * Holds the level's listing data and its texts, with the closing lines for win and loss kept
 * beside the record.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 3 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_6',
    level: '6',
    levelType: 3,
    title: '桃园三结义',
    levelTitle: '桃园三结义',
    tips: '先吃桃，再结义，拜的是谁呢#给三兄弟每人一个桃，再把关拖到贡上',
    winText: '结义拜关公，二弟拜自己',
    loseText: '谁把我灯关了？',
  },
  winLine: '结义要拜关公，二弟只好拜自己！',
  loseLine: '还没结义，先散伙了！',
};
