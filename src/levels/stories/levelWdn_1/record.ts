/*
 * Holds the texts and identifiers of the level; the second hint after the '#' already warns of the
 * false winning page.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 41 },
  record: {
    bundleName: 'normalMode',
    name: 'LevelWDN_1',
    level: 'WDN_1',
    levelType: 3,
    gameAloneBundle: 'levelWDN_1',
    title: '别碰屏幕，他自己会回家',
    levelTitle: '回家',
    tips: '忍住，什么都别碰#从头到尾别碰屏幕。第一张过关页是假的，也别点，等真的出来',
    winText: '管住了手，他就到家了',
    loseText: '谁把我灯关了？',
  },
  winLine: '你什么都没做，做得太好了！',
  loseLine: '手痒了吧？挠一挠！',
};
