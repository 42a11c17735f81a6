import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 5 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_3',
    level: '3',
    levelType: 3,
    title: '后羿射日',
    levelTitle: '后羿射日',
    tips: '太阳不够怎么行#点太阳10下，凑成11个，再把羿的下半部分，拖到日下面射箭',
    winText: '再热就不礼貌了！',
    loseText: '热出错觉了？',
  },
  winLine: '再热就不礼貌了！',
  loseLine: '一箭射俩，太阳射光啦！要留一个！',
};
