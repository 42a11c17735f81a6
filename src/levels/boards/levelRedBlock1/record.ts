/*
 * Holds the settings and words of this board, with the way out from the answer joined to the tips
 * after a '#'.
 */
import type { LevelFile } from '../../record';
import { wayOut } from './answer';

export const level: LevelFile = {
  places: { normal: 46 },
  record: {
    mode: 7,
    bundleName: 'redBlock',
    name: 'Level_PVB_RedBlock1',
    level: 'RedBlock1',
    levelType: 1,
    title: '红木块要回家，帮它挤下车',
    levelTitle: '挤车回家',
    tips: `红木块先往左退，待兔才能上去找守株#${wayOut}`,
    winText: '千挤万挤，挤不过一碗热饺子！',
    loseText: '谁把我灯关了？',
  },
  winLine: '千挤万挤，挤不过一碗热饺子！',
};
