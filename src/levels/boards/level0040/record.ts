/*
 * Gives the level's places, texts and record, and takes the answers in the tips from waves.ts.
 */
import type { LevelFile } from '../../record';
import { waves } from './waves';

/**
 * Numbered from 1 in the order of the keys in waves, so reordering them there renumbers the tips.
 */
const answer = Object.values(waves)
  .map(({ told }, i) => `${i + 1}.${told}`)
  .join(' ');

export const level: LevelFile = {
  places: { normal: 86, rmhj: 38 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'Level_40',
    level: '40',
    levelType: 1,
    gameAloneBundle: 'level40',
    title: '说曹操，曹操就到！快躲进影子里',
    levelTitle: '三国躲迷藏',
    tips: `影子什么样，人就摆什么样#${answer}`,
    winText: '曹操：奇怪，明明听见有人偷笑……',
    loseText: '谁把我灯关了？',
  },
  winLine: '曹操：奇怪，明明听见有人偷笑……',
  hero: 'findPerson',
};
