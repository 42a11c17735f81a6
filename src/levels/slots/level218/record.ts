import type { LevelFile } from '../../record';
import { acts } from './acts';

export const level: LevelFile = {
  places: { rmhj: 20 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_218',
    level: '218',
    gameAloneBundle: 'level218',
    levelType: 1,
    title: '动物马戏团：演的是什么成语？',
    levelTitle: '动物演成语',
    tips: `看见什么就写什么#${acts.map(({ answer }, i) => `${i + 1}.${answer.join('')}`).join(' ')}`,
    winText: '满堂喝彩，返场一个！',
    loseText: '谁把我灯关了？',
  },
  winLine: '五个节目全猜中，兔子也来谢幕！',
};
