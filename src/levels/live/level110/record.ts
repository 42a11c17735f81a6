/*
 * Gives level 110 its places, titles, tips and closing words, as plain data without logic of its
 * own.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: [25, 63], rmhj: 13 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_110',
    level: '110',
    levelType: 1,
    title: '三个一样的，凑成一群',
    levelTitle: '牛羊进圈',
    tips: '用左右两个按钮，让一样的挨在一起#中间偏右那一列别堆高；先凑出犇猋骉叒羴，再让三个一样的群挨在一起',
    winText: '犇猋骉叒羴，一个都没少',
    loseText: '圈里挤满了，连又都进不来',
  },
};
