/*
 * Holds the level's texts and its place in the list; `tips` has two hints with # between them.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 1 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_2',
    level: '2',
    levelType: 3,
    title: '开锁',
    levelTitle: '回家',
    tips: '需要找到钥匙#将贝往下拉3下，再将门上的丶拖向钥匙口',
    winText: '原来开锁还是需要传统方式啊！',
    loseText: '在门口鬼鬼祟祟干啥',
  },
  winLine: '智能锁看脸，老锁只认钥匙！',
  loseLine: '在门口鬼鬼祟祟干啥',
};
