/*
 * Plain data for level 225: its places in two listings, its names, and its Chinese title, hint and
 * end texts.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 75, rmhj: 27 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_225',
    level: '225',
    gameAloneBundle: 'level225',
    levelType: 1,
    title: '烦恼飞来了，别让它撞上！',
    levelTitle: '躲烦恼',
    tips: '手指按住，往哪边推，“我”就往哪边跑#烦恼只会直着飞，看准了往旁边一让，坚持60秒',
    winText: '高矮胖瘦，都是独一无二的我',
    loseText: '被烦恼撞了一下，拍拍灰再来',
  },
};
