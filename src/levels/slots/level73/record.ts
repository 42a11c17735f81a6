import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_73',
    level: '73_1',
    levelType: 1,
    title: '把这句成语补完整',
    levelTitle: '画蛇比赛',
    tips: '本来画得好好的，他偏要加点什么#蛇、脚',
    winText: '蛇：谢谢，我跑得更快了！',
    loseText: '再想想？',
  },
  winLine: '蛇穿上鞋跑了，画家在后面追。',
};
