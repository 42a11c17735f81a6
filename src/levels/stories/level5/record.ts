/*
 * Holds the texts of level 5; in the tips, a # parts the first hint from the full solution.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 2 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_5',
    level: '5',
    levelType: 3,
    title: '帮忙找点吃的吧',
    levelTitle: '吃火锅',
    tips: '锅里有个人，他可不是菜#拖出锅字的人字部分，把火移到冂的下方，再将人移到锅字右上角口的部分',
    winText: '人在锅外，才叫吃火锅',
    loseText: '谁把我灯关了？',
  },
  winLine: '人在锅外，才叫吃火锅！',
  loseLine: '火锅没吃着，吃了个大亏！',
};
