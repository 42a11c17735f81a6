/*
 * Holds the level's entry and its texts; the answer in the hint is put together from `reasons`, so
 * it follows that table.
 */
import type { LevelFile } from '../../record';
import { reasons } from './reasons';

/**
 * Tags count from 0, the hint from 1: '1.抽屉里的游戏卡 2.电视里的球赛' and so on.
 */
const answer = reasons.map(([, , place], i) => `${i + 1}.${place}`).join(' ');

export const level: LevelFile = {
  places: { normal: 3, rmhj: 46 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'lv00077',
    level: '77',
    gameAloneBundle: 'lv00077',
    levelType: 1,
    title: '女朋友为什么生气？找出十个原因',
    levelTitle: '她为什么生气',
    tips: `关着的都打开看看，跪着的那个也别放过#${answer}`,
    winText: '十个原因，全找到了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '女朋友：算你聪明，碗归你洗一个月！',
};
