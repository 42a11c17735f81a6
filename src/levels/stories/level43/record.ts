/*
 * Plain data for the level: its texts and its place; hero has the name of the winning piece.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 27 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_43',
    level: '43',
    levelType: 3,
    title: '谁能打败独行剑客？',
    levelTitle: '独行剑客',
    tips: '他什么都不怕，就怕别人成双成对#把男拖到女身边变成娚，再把娚拖到剑客面前',
    winText: '剑再快，也快不过小两口',
    loseText: '谁把我灯关了？',
  },
  winLine: '剑再快，也挡不住小两口撒糖！',
  hero: 'Nan',
};
