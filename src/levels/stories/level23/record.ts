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
    tips: '牛爱追红的，他的红藏在里面#把人字往上下两边分开，把裤衩拖到哪里都行，再点牛',
    winText: '本命年的红裤衩，专治牛脾气！',
    loseText: '牛冲着人来啦！他身上哪儿有红的？',
  },
  winLine: '本命年的红裤衩，专治牛脾气！',
};
