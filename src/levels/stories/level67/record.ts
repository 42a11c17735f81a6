/*
 * Holds the names, title, hint and closing words of level 67 as plain data, with the winning words
 * in two places.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 40 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_67',
    level: '67',
    gameAloneBundle: 'level67',
    levelType: 3,
    title: '相思',
    levelTitle: '相思',
    tips: '南国、春来、愿君……跟着诗走#将南拖到左边草地，向上推；春拖到树上松手，再拖着它来回蹭；君拖到树旁，再给他一颗红豆；女拖到君的右边，最后让他们靠在一起',
    winText: '红豆一颗，够想一辈子！',
    loseText: '豆子还没熟，再等等',
  },
  winLine: '红豆一颗，够想一辈子！',
};
