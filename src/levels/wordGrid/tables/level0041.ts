/*
 * Data of a grid against the clock whose eight phrases are the lines of a poem. They add up to 72
 * cells, exactly 8 × 9, so a longer or shorter line needs a new layout.
 */
import { hasty } from '../rules';
import type { GridData } from '../types';

/**
 * `hasty` only says how a timed level behaves; the scene builds the clock because `seconds` is
 * set.
 */
export const table: GridData = {
  places: { normal: 82, rmhj: 34 },
  record: {
    mode: 0,
    name: 'Level_41',
    level: '41',
    levelType: 1,
    gameAloneBundle: 'level41',
    winText: '单身的我又忘词了',
  },
  rules: hasty,
  theme: '一个人的打油诗',
  title: '消除单身打油诗',
  levelTitle: '单身打油诗',
  tip: '一个人也能过得很热闹',
  winText: '一个人，也赢得漂漂亮亮！',
  seconds: 120,
  loseText: '单身的我又忘词了',
  voice: 'man',
  colour: 'blue',
  pictures: ['pot-of-food', 'cat-face'],
  answerPicture: 'Img/tips/level41answer',
  phrases: `
    一个人吃火锅喜洋洋 一整盘羊肉没有人抢 一个人去看电影坐中央 爆米花一路吃到光
    一个人睡觉占整张床 被子裹成粽子滚四方 情人节满街的人都成双 我和小猫互相鼓掌
  `,
  grid: `
    爆米花一路吃到光
    一整看去人个一我
    一盘电影坐中央和
    个羊肉没有人抢小
    人睡觉占整张床猫
    一个人吃火锅喜互
    被街满节人情洋相
    子的人都成双洋鼓
    裹成粽子滚四方掌
  `,
};
