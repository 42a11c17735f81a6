/*
 * Holds the texts and names of the bubble level; its `name` is also that of the prefab.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_146',
    level: '146',
    gameAloneBundle: 'level146',
    levelType: 1,
    title: '在田字格里写字',
    levelTitle: '泡泡练字',
    tips: '没有对错，写着玩#怎么写都好看',
    winText: '泡泡字，真好看！',
    loseText: '谁把我灯关了？',
  },
};
