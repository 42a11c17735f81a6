/*
 * Holds the level's titles, hints and closing lines; tips joins two hints in one string, parted by
 * #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 23 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_23',
    level: '23',
    levelType: 3,
    title: '斗牛开始！',
    levelTitle: '斗牛士',
    tips: '牛爱追红的，他的红藏在里面#把人字向上下两边分别滑动，再把裤衩拖到任意一处，点击牛',
    winText: '本命年的红裤衩，专治牛脾气！',
    loseText: '谁把我灯关了？',
  },
  winLine: '本命年的红裤衩，专治牛脾气！',
};
