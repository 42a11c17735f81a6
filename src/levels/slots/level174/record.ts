/*
 * Holds the texts that frame level 174.
 */
import type { LevelFile } from '../../record';

/**
 * The hints are the two sheets, one verse first and then all five.
 */
export const level: LevelFile = {
  places: { normal: 14 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_174',
    level: '174',
    gameAloneBundle: 'level174',
    levelType: 1,
    title: '诗人的笔丢了，帮他用表情写诗',
    levelTitle: '表情写诗',
    tips: 'level174&image/sda#level174&image/da',
    winText: '诗写完了，车也进湖了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '停车坐爱枫林晚——先生，您停湖里了！',
};
