import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 2 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_5',
    level: '5',
    levelType: 3,
    title: '帮忙找点吃的吧',
    levelTitle: '吃火锅',
    tips: '锅里有个人，他可不是菜#拖出锅字里的人，把火移到冂下面，再把人放进锅字右上的口',
    winText: '人在锅外，才叫吃火锅',
    loseText: '谁把我灯关了？',
  },
  winLine: '人在锅外，才叫吃火锅！',
};
