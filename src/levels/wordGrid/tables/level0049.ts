/*
 * Data of a grid against the clock about a day as a bird; eight phrases of 6 to 8 cells fill 7 × 8
 * = 56.
 */
import { hasty } from '../rules';
import type { GridData } from '../types';

/**
 * 上 belongs to three phrases and so stands three times in the grid. Whoever moves cells has to
 * keep each phrase readable in one way only.
 */
export const table: GridData = {
  places: { normal: 84, rmhj: 36 },
  record: {
    mode: 0,
    name: 'lv00049',
    level: '49',
    levelType: 1,
    gameAloneBundle: 'level41',
    winText: '还有谁没飞起来',
  },
  rules: hasty,
  theme: '变成鸟的一天',
  title: '消除变鸟打油诗',
  levelTitle: '变鸟打油诗',
  tip: '从早上醒来到晚上回窝',
  winText: '飞起来啦！记得回家吃饭',
  seconds: 100,
  loseText: '还有谁没飞起来',
  voice: 'tiny',
  colour: 'green',
  pictures: ['bird', 'feather'],
  answerPicture: 'Img/tips/lv00049answer',
  phrases: `
    早上醒来变成鸟 妈妈端来虫一勺 上学不用赶公交 扑扑翅膀就到学校 老师点名我会叫
    叽叽喳喳全班笑 晚上回窝睡个觉 明天还想当鸟
  `,
  grid: `
    上学不用赶公交
    早叽扑校妈妈勺
    上叽扑学到端一
    醒喳翅膀就来虫
    来喳晚明天还想
    变全上回窝觉当
    成班师点睡个鸟
    鸟笑老名我会叫
  `,
};
