/*
 * Holds the level's titles, its hint and its win and lose lines as plain data, with no logic of
 * its own.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 44 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_107',
    level: '107',
    levelType: 1,
    gameAloneBundle: 'level107',
    title: '好好活完一生',
    levelTitle: '人生模拟',
    tips: '点数不够？有个字能敲碎#把财字敲碎，给颜、智、体各拖一个金，拖一个歇三秒，再点开始',
    winText: '这辈子，活得金光闪闪！',
    loseText: '谁把我灯关了？',
  },
  winLine: '这辈子，活得金光闪闪！',
  loseLine: '等着，我下辈子再来！',
};
