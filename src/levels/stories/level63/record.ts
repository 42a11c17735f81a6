/*
 * Holds the level's data: bundle, name and type, and the texts for its title, tips, winning and
 * losing.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 37 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_63',
    level: '63',
    levelType: 3,
    gameAloneBundle: 'level63',
    title: '葫芦里有药，治好他',
    levelTitle: '对症下药',
    tips: '他的病根是穷，缺的是金子#把葫字的草字头往左推开，拖着月摇三次，攒出金条，再给他',
    winText: '五行缺金，金到病除！',
    loseText: '谁把我灯关了？',
  },
  winLine: '五行缺金，金到病除！',
};
