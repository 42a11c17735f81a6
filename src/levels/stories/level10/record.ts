/*
 * Holds the level's texts as plain data; a line of its own is given for the win alone.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 8 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_10',
    level: '10',
    levelType: 3,
    title: '给狗狗喂点吃的吧',
    levelTitle: '喂狗',
    tips: '狗狗还是喜欢吃肉呀#点击花4次，长按5朵花组合成五花肉',
    winText: '小狗狗吃肉肉，可可爱爱',
    loseText: '谁把我灯关了？',
  },
  winLine: '五朵花，一块肉，狗狗说你最懂它！',
};
