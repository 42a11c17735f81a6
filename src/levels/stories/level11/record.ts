/*
 * Holds the level's titles and texts as plain data, with two hints in tips, parted by '#'.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 11 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_11',
    level: '11',
    levelType: 3,
    title: '快点帮他下楼吧',
    levelTitle: '下楼',
    tips: '普通的绳梯可不行#把梯拖到绳右边，再将绳的偏旁部首去掉留下电，然后点击梯',
    winText: '下楼还得是电梯',
    loseText: '谁把我灯关了？',
  },
  winLine: '叮！一楼到了，请带好您的随身偏旁。',
};
