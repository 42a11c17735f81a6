/*
 * Holds the texts and names of the hunter level; its name matches the scene's, and the tips name
 * the scene's place after the "#".
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'QMZ_lrcm',
    level: 'QMZ_lrcm',
    levelType: 1,
    title: '谁也别抓到谁，只让羊吃上白菜',
    levelTitle: '猎人、狼和羊',
    tips: '光拦住狼还不够，羊也要过路#autumn-field&answer',
    winText: '谁也没抓到谁，只有白菜倒了霉！',
    loseText: '今天谁也没吃上白菜',
  },
};
