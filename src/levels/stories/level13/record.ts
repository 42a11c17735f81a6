/*
 * Holds the texts of the level: title, hints, the words after winning and losing, and the demon's
 * last line.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 13 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_13',
    level: '13',
    levelType: 3,
    title: '激活法阵，诛灭妖魔！',
    levelTitle: '诛妖',
    tips: '找寻九字真言#用烛点亮妖上下左右方向的四个字，然后调换‘者’‘斗’位置，最后将灭魔拖到妖上',
    winText: '下楼还得是电梯',
    loseText: '谁把我灯关了？',
  },
  winLine: '妖：早知道你认字，我就不来了。',
};
