/*
 * Holds the level's titles and texts as plain data; tips carries two hints, parted by '#'.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 43 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_108',
    level: '108',
    gameAloneBundle: 'level108',
    levelType: 1,
    title: '帮亮说赢这群儒',
    levelTitle: '舌战群儒',
    tips: '帽子压着口，话怎么说得出来#把亮的帽子（亠）往上掀，再从口里往上拉出舌头',
    winText: '三寸不烂之舌，拉出来有三尺！',
    loseText: '谁把我灯关了？',
  },
  winLine: '三寸不烂之舌，拉出来有三尺！',
};
