/*
 * Holds the wording of level 69 as plain data: title, tips, and the lines for winning and losing.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 42 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_69',
    level: '69',
    levelType: 3,
    title: '把最贵的东西给他',
    levelTitle: '盲盒',
    tips: '有些东西，可不能随便切#划开第三个盒子，从糕的上方往下划一刀，等她说完再划一刀，把切下来的一块拖给他',
    winText: '年糕年糕，一刀比一刀高！',
    loseText: '再仔细想想',
  },
  winLine: '年糕年糕，一刀比一刀高！',
};
