/*
 * Holds the texts of level 50; `hero` is the name of the squad's node, and a # parts the tips.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 30 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_50',
    level: '50',
    levelType: 3,
    title: '制服匪徒',
    levelTitle: '突袭',
    tips: '硬闯不行，先晃花他们的眼，自己别忘戴墨镜#把人拖进门里变成闪；按住队字的左耳朵往右拉，变成墨镜；再把闪字的一点拉掉',
    winText: '戴上墨镜，闪光也不怕',
    loseText: '谁把我灯关了？',
  },
  winLine: '一闪一踢，匪徒全趴下！',
  hero: 'Dui',
};
