/*
 * Holds the names and texts of the level as plain data; tips joins two hints with a #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    gameAloneBundle: 'level48',
    name: 'Level_48',
    level: '0048',
    levelType: 3,
    title: '鹅，鹅，鹅',
    levelTitle: '大白鹅',
    tips: '它会叫，也会张嘴#点两下鹅的身子，再点它的嘴',
    winText: '鹅，鹅，鹅！',
    loseText: '谁把我灯关了？',
  },
};
