/*
 * Describes a round that matches a spoken hint with a character made of three equal parts, using
 * the shared sound rules with several settings added.
 */
import { ownSounds } from '../rules';
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * The hint mentions the repeated part, as '一群牛' does for '犇', and the remark opens with a common
 * character of the same sound, '念奔'. Settings written after ...ownSounds win over equal keys
 * inside it, so the spread must stay first.
 */
export const table: LinkData = {
  places: {},
  record: { tips: '特殊处理#label148' },
  look: 'blackboard',
  family: 'text',
  kind: 'riddles',
  rules: {
    ...ownSounds,
    timer: 'miniGames',
    length: 'stands',
    pairHushes: ['last', 'all'],
    timeOut: 'hushes',
    highlight: 'bounce',
  },
  title: '三个字叠罗汉',
  levelTitle: '三叠字连线',
  task: '老师说的字，\n由三个字叠成！',
  refusals: ['罗汉叠歪啦！', '塌了，重新叠！'],
  winText: '人多力量大，字多也一样！',
  loseText: '字叠太高，灯碰灭了',
  pairs: [
    [spoken('一群牛，往前奔！', 'woman'), '犇', '念奔，牛气冲天！', 'cow-face'],
    [spoken('火苗一串串！', 'woman'), '焱', '念厌，烫手！', 'fire'],
    [spoken('水大得看不到边！', 'woman'), '淼', '念秒，快拿盆！', 'water-wave'],
    [spoken('鱼汤真鲜！', 'woman'), '鱻', '念鲜，再来一碗！', 'fish'],
    [spoken('土堆，越堆越高！', 'woman'), '垚', '念摇，别踩塌！', 'mountain'],
    [spoken('羊肉，味道真膻！', 'woman'), '羴', '念膻，捏住鼻子！', 'ewe'],
    [spoken('马儿，一起跑！', 'woman'), '骉', '念标，追不上！', 'horse-face'],
    [spoken('毛多，软绵绵！', 'woman'), '毳', '念翠，好痒！', 'feather'],
  ],
};
