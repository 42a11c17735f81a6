/*
 * Holds the level's texts and its place in the list; a # parts the two hints in `tips`.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 21 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_20',
    level: '20',
    levelType: 3,
    title: '给狗狗喂点狗粮吧',
    levelTitle: '狗粮',
    tips: '单身狗的狗粮，是看别人甜蜜#点击花4次，将小花拖到大花上组成花束并送到两只狗中间，长按竹组成竹帘并挡住狗狗',
    winText: '别人谈恋爱，单身狗管饱！',
    loseText: '谁把我灯关了？',
  },
  winLine: '别人谈恋爱，单身狗管饱！',
};
