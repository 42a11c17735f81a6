/*
 * Holds the level's listing data and texts. The winning line is the same sentence as the record's
 * winText.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 35 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_62',
    level: '62',
    levelType: 3,
    gameAloneBundle: 'level62',
    title: '村里来了恶霸，治治他',
    levelTitle: '治恶霸',
    tips: '一个人打不过，人多力量大#把婶、姑、奶拖到同一处，叠在一起，就能联手',
    winText: '三个女字旁，专治一个霸！',
    loseText: '谁把我灯关了？',
  },
  winLine: '三个女字旁，专治一个霸！',
};
