/*
 * Plain data for Level_4: its texts and its place, with a loseLine that differs from loseText.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 6 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_4',
    // It sounds like its relative.
    level: '3',
    levelType: 3,
    title: '故技重施',
    levelTitle: '故技重施',
    tips: '太阳还是少了啊#点击太阳复刻9个，再将羿下半部分拖到日下面，再去掉一撇',
    winText: '周日被我射熄火了，所以今天是周一',
    loseText: '谁把我灯关了？',
  },
  winLine: '周日被我射熄火了，所以今天是周一',
  loseLine: '热出错觉了？',
};
