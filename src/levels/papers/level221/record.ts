/*
 * Describes the level for the game: its places in two modes, its texts, and the pass mark and tip
 * from the exam.
 */
import type { LevelFile } from '../../record';
import { enough, tip } from './exam';

export const level: LevelFile = {
  places: { normal: 71, rmhj: 23 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_221',
    level: '221',
    gameAloneBundle: 'level221',
    levelType: 1,
    title: `进厂考试，${enough}分就录用`,
    levelTitle: '工厂测试题',
    tips: `十道题，答对六道就行#${tip}`,
    winText: '录用了！先去食堂报到！',
    loseText: '厂长：回家再背两天吧！',
  },
  winLine: '录用了！先去食堂报到！',
};
