/*
 * Holds the names, the tips and the closing words of level58 as plain data, without any logic.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 33 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_58',
    level: '58',
    levelType: 3,
    title: '别按开关',
    levelTitle: '见鬼',
    tips: '鬼都是从门口来的#关灯四次，把四个鬼都见一遍，再开灯，两指捏住门往中间合拢（也可以推一扇门）；千万别关第五次',
    winText: '门一关，胆子就大了',
    loseText: '谁把我灯关了？',
  },
  winLine: '见鬼不用怕，随手关门就好！',
};
