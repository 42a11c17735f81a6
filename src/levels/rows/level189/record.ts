/*
 * Describes the level for the lists; the answer half of `tips` is joined from the luggage table,
 * so it follows any change there.
 */
import type { LevelFile } from '../../record';
import { luggage } from './luggage';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_189',
    level: '189',
    gameAloneBundle: 'level189',
    levelType: 1,
    title: '按住月球上用不上的行李，全部退掉',
    levelTitle: '搬家到月球',
    tips: `月球上没有风，没有雨，也没有水。下面还有行李#全都用不上：${luggage.map(([character]) => character).join('、')}`,
    winText: '行李退光了，只剩一个你',
    loseText: '行李还堆在门口呢！',
  },
  winLine: '玉兔：人留下就行，月饼也留下！',
  hero: 'rabbit',
};
