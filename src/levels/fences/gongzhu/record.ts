/*
 * Describes the level as plain data; the end of tips names the answer picture that art.ts draws.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'level_gongzhu_1',
    level: 'PVB_yang',
    levelType: 1,
    title: '四根木桩，别让狼吃到羊',
    levelTitle: '狼来了',
    tips: '木桩斜着挨在一起，狼也钻不过去#wolf-meadow&answer',
    winText: '羊：狼说它改吃素了……',
    loseText: '羊去哪儿了？狼打了个饱嗝',
  },
};
