/*
 * Describes the level, with the answers in its tips drawn from the same list as the boards.
 */
import type { LevelFile } from '../../record';
import { opposites } from './opposites';

/**
 * Counts from 1 like the boards' names: the first pair gives 1.左→右.
 */
const answers = opposites.map(([[word], [back]], i) => `${i + 1}.${word}→${back}`);

export const level: LevelFile = {
  places: { normal: 72, rmhj: 24 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_222',
    level: '222',
    gameAloneBundle: 'level222',
    levelType: 1,
    title: '翻出每块牌子的反话，再交卷',
    levelTitle: '唱反调的鹦鹉',
    tips: `它说“没了”，就是还有：往下拉拉看#${answers.join(' ')}`,
    winText: '反话全翻出来了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '鹦鹉：你输了！嘿嘿，反着听！',
  hero: 'parrot',
};
