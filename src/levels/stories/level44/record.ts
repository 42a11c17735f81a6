/*
 * Holds the level's texts and labels as plain data; tips packs two hints into one string, the
 * shorter first, with '#' between them.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 28 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_44',
    level: '44',
    levelType: 3,
    title: '叫醒赖床的人',
    levelTitle: '赖床',
    tips: '公鸡一叫天就亮，它的脚藏在黑字底下#把黑字下面左右两点，都往下划成鸡爪，公鸡一叫，天就亮了',
    winText: '黑夜长了脚，原来是只大公鸡',
    loseText: '谁把我灯关了？',
  },
  winLine: '黑夜长了脚，原来是只大公鸡！',
  hero: 'Ma',
};
