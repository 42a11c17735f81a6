/*
 * Holds the wording of level 51 as plain data; in `tips` a # parts the short hint from the full
 * solution.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 31 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_51',
    level: '51',
    levelType: 3,
    title: '把鱼钓上来',
    levelTitle: '愿者上钩',
    tips: '姜字第三横，越拉越长；鱼儿不爱饵，只爱美#姜字第三横，向右滑两次，甩成鱼竿，再按住姜下面的女，拖到鱼竿的钩上',
    winText: '直钩也能钓鱼，看你挂的是谁',
    loseText: '谁把我灯关了？',
  },
  winLine: '太公钓鱼，愿者上钩，还带着爱心！',
};
