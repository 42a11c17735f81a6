/*
 * Describes the level for the lists and its texts; the sentence in the tips must match the first
 * key.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 60, rmhj: 10 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_207',
    level: '207',
    gameAloneBundle: 'level207',
    levelType: 1,
    title: '组句子开锁',
    levelTitle: '组句子开锁',
    tips: '滑动文字连接成一句话#小红穿短裙和我打球',
    winText: '穿短裙打球不合适吧',
    loseText: '等着，我下辈子再来！',
  },
};
