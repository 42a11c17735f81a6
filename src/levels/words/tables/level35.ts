import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'temple',
  host: { who: 'monk', voice: 'man', asks: '钟声真大，你说什么？', x: -70 },
  things: [['bell', 190, -60, 170]],
  title: '和尚天天敲钟，敲成什么样了？',
  levelTitle: '当一天和尚',
  words: '一天 耳朵 一天 撞 当 嗡嗡响 和尚 钟',
  sentences: [
    '当一天和尚撞一天钟，耳朵嗡嗡响',
    '撞一天钟当一天和尚，耳朵嗡嗡响',
    '耳朵嗡嗡响，当一天和尚撞一天钟',
    '当一天和尚撞钟一天，耳朵嗡嗡响',
    '当和尚一天撞钟一天，耳朵嗡嗡响',
    '当和尚一天撞一天钟，耳朵嗡嗡响',
    '和尚当一天，撞一天钟，耳朵嗡嗡响',
    '和尚当一天，撞钟一天，耳朵嗡嗡响',
    '一天当和尚，一天撞钟，耳朵嗡嗡响',
  ],
  tip: '先当和尚，再撞钟',
  winText: '方丈：明天换你敲木鱼！',
  loseText: '钟响了，人没醒！',
};
