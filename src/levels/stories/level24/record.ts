/*
 * Holds the level's titles, hints and closing lines; # parts the two hints in tips.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 24 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_24',
    level: '24',
    levelType: 3,
    title: '帮他过桥',
    levelTitle: '过桥',
    tips: '狗最怕吵，谁的嗓门最大？#点击五下鸭，再点击嘎',
    winText: '鸭子开口，嘎嘎好使！',
    loseText: '谁把我灯关了？',
  },
  winLine: '鸭子开口，嘎嘎好使！',
};
