/*
 * Holds plain data for the level. There is no winLine here; the level class passes its own texts
 * to Win, one of them the same as winText.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: [24, 64], rmhj: 14 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_211',
    level: '211',
    gameAloneBundle: 'level211',
    levelType: 1,
    title: '心里选一张牌，我来猜',
    levelTitle: '读心术',
    tips: '六页牌都要看仔细#这一页有你的牌就点“有”，没有就点“没有”，答对六次就能猜中',
    winText: '基本操作，请勿扣六。',
    loseText: '谁把我灯关了？',
  },
};
