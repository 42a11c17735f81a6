/*
 * Gives the level its titles, tips and closing lines; the tips put a hint before the # and the
 * steps after it.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 15 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_15',
    level: '15',
    levelType: 3,
    title: '消除压力',
    levelTitle: '解压',
    tips: '统统压碎#将压向上拉开，再长按力字，将它拖动到压字中间，再把压字往下一压',
    winText: '压力已经到达，碾碎它们！',
    loseText: '谁把我灯关了？',
  },
  winLine: '压力：被压扁了，反而好轻松！',
};
