/*
 * Holds the texts and names of the police level; its name matches the scene's, and the tips name
 * the scene's place after the "#".
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'QMZ_Jingcha',
    level: 'QMZ_Jingcha',
    levelType: 1,
    title: '四根路桩，别让小偷溜到街角',
    levelTitle: '抓小偷',
    tips: '别守着家门口，看看河上有几座桥#canal-town&answer',
    winText: '小偷：早知道就学游泳了……',
    loseText: '小偷骑上车，还按了两声喇叭',
  },
};
