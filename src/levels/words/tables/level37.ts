/*
 * Gives the data of an idiom level where four of thirteen tiles are right; the other nine can
 * spell detours such as 喝一口, 回家 or 睡大觉.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  script: 'level31',
  place: 'old-study',
  host: {
    who: 'snake',
    voice: 'demon',
    asks: '画得像吗？给我看看！',
    glad: { as: 'snake-in-shoes' },
  },
  things: [['writing-brush', 170, -222, 60]],
  title: '比赛画蛇，他先画完了，于是……',
  levelTitle: '多画几笔',
  words: '先 添 喝 一 口 回 画 蛇 家 睡 大 足 觉',
  sentences: ['画蛇添足'],
  silly: { 喝: '那他就赢了，可惜没忍住！', 睡: '别睡，画还没交呢！', 回家: '别走，画还没交呢！' },
  tip: '蛇本来没有的，他给画上了',
  winText: '蛇：正好，我去买双鞋！',
  loseText: '蛇看不下去，爬走了！',
};
