/*
 * Supplies a nine by nine grid of sixteen phrases in which cells fall once a phrase below them is
 * gone.
 */
import { resting } from '../rules';
import type { GridData } from '../types';

/**
 * The answer begins with the eight phrases of answerStart; the others follow as 2, 5, 6, 7, 9, 10,
 * 12, 14.
 */
export const table: GridData = {
  places: { wgxxl: 27, normal: 10 },
  rules: resting,
  theme: '奶奶学会的热梗',
  title: '找出并消除热梗',
  levelTitle: '消除热梗',
  tip: '奶奶刚学会的新热梗',
  winText: '奶奶：这些梗，我早就会啦！',
  voice: 'grandma',
  colour: 'green',
  pictures: ['teapot', 'old-woman'],
  falls: 5,
  answerStart: [0, 1, 3, 11, 13, 15, 4, 8],
  phrases: `
    干饭第一名 打工人 奶茶续命中 睡到自然醒 减肥从明天开始 早八人 下次一定
    摸鱼一整天 周末不加班 头发又少了 三分钟热度选手 手慢就没了 钱包空空的 闹钟叫不醒
    我的A计划呢 说好的早睡呢
  `,
  grid: `
    早钱三分钟热度选手
    八包就末头发又少了
    人空没周奶摸打工人
    我空睡减茶鱼一下闹
    的的干肥不天整次钟
    A说饭手加续中一叫
    计好第慢从班命定不
    划的一了睡明天开醒
    呢早名呢到自然醒始
  `,
};
