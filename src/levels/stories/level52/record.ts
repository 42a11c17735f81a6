/*
 * Holds the wording of level 52 as plain data; in `tips` a # parts the hint from the solution.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_52',
    level: '52',
    levelType: 3,
    title: '狗狗只吃狗粮，给它找一点',
    levelTitle: '汪汪狗粮',
    tips: '它越饿越爱叫，叫声也能吃#点狗狗四下，叫出两个“汪”，合成一块狗粮喂给它',
    winText: '汪汪！自己动嘴，丰衣足食',
    loseText: '它只吃狗粮！',
  },
  winLine: '狗狗：下次想吃什么，我就叫什么。',
};
