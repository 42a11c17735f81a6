/*
 * Describes the level for the game: its number, titles, closing texts and hero, with two hints
 * separated by # in tips.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 18 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_18',
    level: '18',
    levelType: 3,
    title: '品尝快乐',
    levelTitle: '快乐',
    tips: '快乐是长长的一条，藏在一个字里#把辣字的一竖抽出来变成辣条，给囧字吃',
    winText: '生活再囧，也有辣条',
    loseText: '谁把我灯关了？',
  },
  winLine: '生活再囧，也有一根辣条等着你！',
  hero: 'Jiong',
};
