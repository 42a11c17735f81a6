/*
 * Holds the texts that frame level 173.
 */
import type { LevelFile } from '../../record';

/**
 * Both hints are pictures: first the sheet with one answer, then the one with all.
 */
export const level: LevelFile = {
  places: { normal: 13 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_173',
    level: '173',
    gameAloneBundle: 'level173',
    levelType: 1,
    title: '爷爷奶奶吵架了，只肯发表情',
    levelTitle: '发个表情',
    tips: 'level173&image/sda#level173&image/da',
    winText: '表情发完了，手也牵上了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '吵了一下午，表情发完了，手也牵上了！',
};
