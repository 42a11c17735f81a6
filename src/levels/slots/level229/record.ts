import type { LevelFile } from '../../record';
import { relatives } from './relatives';

export const level: LevelFile = {
  places: { normal: 79, rmhj: 31 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_229',
    level: '229',
    gameAloneBundle: 'level229',
    levelType: 1,
    title: '拜年啦！叫对人才有红包',
    levelTitle: '拜年认亲戚',
    tips: `从头一个一个往下认，别绕晕了#${relatives.map(({ answer }, i) => `${i + 1}.${answer.join('')}`).join(' ')}`,
    winText: '七个亲戚，七个红包！',
    loseText: '谁把我灯关了？',
  },
  winLine: '七个亲戚全叫对，红包塞不下啦！',
};
