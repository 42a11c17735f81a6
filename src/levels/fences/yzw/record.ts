import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'level_yzw',
    level: 'level_yzw',
    levelType: 1,
    title: '羊只顾看手机，画栅栏带它去吃饭',
    levelTitle: '低头羊',
    tips: '栅栏斜着画，羊就往斜的那边拐#lake-island&answer',
    winText: '羊：这是谁点的外卖？',
    loseText: '羊走远了，眼睛还没离开手机',
  },
};
