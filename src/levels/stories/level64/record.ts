/*
 * Holds the level's data: bundle, name and type, and the texts for its title, tips, winning and
 * losing.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 36 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_64',
    level: '64',
    levelType: 3,
    gameAloneBundle: 'level64',
    title: '找出公司里的内鬼',
    levelTitle: '谁是内鬼',
    tips: '内鬼有个毛病：特别爱笑#把女拖到男右边的椅子上，点她讲笑话，男笑完再点她，共三次，男就笑出原形',
    winText: '内鬼爱笑，一逗就露馅！',
    loseText: '谁把我灯关了？',
  },
  winLine: '内鬼爱笑，一逗就露馅！',
};
