/*
 * Holds the texts that frame level 160.
 */
import type { LevelFile } from '../../record';

/**
 * The second hint gives the answer away: 18, then 9, then 10. It must agree with the sum in use.
 */
export const level: LevelFile = {
  places: { normal: 8 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_160',
    level: '160',
    gameAloneBundle: 'level160',
    levelType: 1,
    title: '来十个包子！把符号放对',
    levelTitle: '十个包子',
    tips: '每个符号只能用一次，先算乘除，后算加减#6×3÷2+1=10',
    winText: '十个包子，一个不多！',
    loseText: '谁把我灯关了？',
  },
  winLine: '十口人，十个包子，算得比计算器还准！',
};
