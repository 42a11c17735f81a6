/*
 * The names and texts of level 141 as plain data; in the tips a # parts the hint from the answer.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 48 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_141',
    level: '141',
    gameAloneBundle: 'level141',
    levelType: 1,
    title: '尖刺来了，站哪儿才安？',
    levelTitle: '平安出门',
    tips: '“女”头上有了屋顶，就成了“安”#走到“宀”下面站着别动，等尖刺缩回去，再往右走进门',
    winText: '女子头上有屋顶，走到哪里都平安',
    loseText: '没在屋顶下站稳，哪来的安',
  },
};
