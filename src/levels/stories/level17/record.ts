/*
 * Describes the level to the game: its names, the hint, the closing texts and its place in ruvi.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 17 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_17',
    level: '17',
    levelType: 3,
    title: '掩耳盗铃',
    levelTitle: '掩耳盗铃',
    tips: '掩它的耳#点击龙3次，弹出一个龙字，将龙字拖到耳上面组成聋。将聋拖到狗身上，再点铃铛',
    winText: '压力已经到达，碾碎它们！',
    loseText: '谁把我灯关了？',
  },
  winLine: '掩别人的耳，才叫专业。',
};
