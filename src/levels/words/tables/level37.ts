import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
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
  silly: {
    先喝一口: '蛇：那他就赢了，可惜没忍住！',
    先睡一觉: '蛇：别睡，画还没交呢！',
    大睡一觉: '蛇：别睡，画还没交呢！',
    大喝一口: '蛇：那他就赢了，可惜没忍住！',
    回家睡觉: '蛇：那他就赢了，可惜没忍住！',
  },
  tip: '蛇本来没有的，他给画上了',
  winText: '蛇：正好，我去买双鞋！',
  loseText: '蛇看不下去，爬走了！',
};
