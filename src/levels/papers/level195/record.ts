/*
 * Describes the level for the game: its place in the normal mode, its texts, and a tip that
 * carries the exam's answers.
 */
import type { LevelFile } from '../../record';
import { answers } from './exam';

export const level: LevelFile = {
  places: { normal: 18 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_195',
    level: '195',
    gameAloneBundle: 'level195',
    levelType: 1,
    title: '今天你是老师，批改试卷',
    levelTitle: '批改试卷',
    tips: `答案好笑，不一定是错的#${answers}`,
    winText: '批得真准，小红花归老师！',
    loseText: '校长：老师，您也重考一次吧！',
  },
  winLine: '批得真准，小红花归老师！',
};
