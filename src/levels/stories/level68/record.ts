/*
 * Holds the wording of level 68 as plain data: title, tips, and what is said after either ending.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_68',
    level: '68',
    levelType: 3,
    title: '给爷爷煮一锅粥',
    levelTitle: '煮粥',
    tips: '粥少了米，就是一锅水。米躲在谁那儿？#按住“咪”的“米”一会儿再松手，米就下锅了',
    winText: '有米才叫粥！',
    loseText: '谁把我灯关了？',
  },
  loseLine: '这锅粥，留给你自己喝！',
  winLine: '爷爷喝粥，小猫等着长新胡子。',
};
