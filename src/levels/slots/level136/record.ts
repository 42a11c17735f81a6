/*
 * Gives the level its places, titles and closing lines. The tip is built from riddles, as "1.火车
 * 2.梨石针", so it follows when an answer changes.
 */
import type { LevelFile } from '../../record';
import { riddles } from './riddles';

export const level: LevelFile = {
  places: { normal: 56, rmhj: 6 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_136',
    level: '136',
    gameAloneBundle: 'level136',
    levelType: 1,
    title: '猜灯谜：看图念出声',
    levelTitle: '看图猜灯谜',
    tips: `一样一样念出来，谐音也算#${riddles.map(({ answer }, i) => `${i + 1}.${answer.join('')}`).join(' ')}`,
    winText: '五盏灯笼全亮啦！',
    loseText: '灯会散场了，明年再来？',
  },
  winLine: '五盏灯笼全点亮，火眼金睛就是你！',
};
