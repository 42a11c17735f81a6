/*
 * Describes the level to the game: names, hint, closing texts, its place in ruvi and WuRight as
 * the hero.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 16 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_16',
    level: '16',
    levelType: 3,
    title: '三打白骨精',
    levelTitle: '白骨精',
    tips: '得请齐天大圣来制服#拖动骨里面的4个口字到悟上面，形成4个宝珠',
    winText: '压力已经到达，碾碎它们！',
    loseText: '谁把我灯关了？',
  },
  winLine: '四张口全没收，妖精没话说了！',
  hero: 'WuRight',
};
