/*
 * Holds the level's texts as plain data, with the lines for winning and losing beside the record
 * itself.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 9 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_1',
    level: '1',
    levelType: 3,
    title: '人有三急',
    levelTitle: '人有三急',
    tips: '上厕所要排队，不要勾肩搭背#将人逐一移到厕缺人的位置，第三次将人再往上推一点',
    winText: '上前一小步，文明一大步',
    loseText: '快回去换条裤子',
  },
  winLine: '上前一小步，文明一大步！',
  loseLine: '快回去换条裤子',
};
