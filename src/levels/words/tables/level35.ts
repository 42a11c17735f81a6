/*
 * Gives the data of the bell-ringer saying, with eight tiles: 一天 lies there twice, and each
 * sentence needs both; the keys in `silly` are only pieces of a row, three tiles long.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  script: 'level34',
  place: 'temple',
  host: { who: 'monk', voice: 'man', asks: '钟声真大，你说什么？', x: -70 },
  things: [['hung-bell', 190, -200, 230]],
  title: '和尚天天敲钟，敲成什么样了？',
  levelTitle: '当一天和尚',
  words: '一天 耳朵 一天 撞 当 嗡嗡响 和尚 钟',
  sentences: [
    '当一天和尚撞一天钟，耳朵嗡嗡响',
    '当和尚一天，撞钟一天，耳朵嗡嗡响',
    '和尚当一天，钟撞一天，耳朵嗡嗡响',
    '一天当和尚，一天撞钟，耳朵嗡嗡响',
    '当和尚，撞一天钟，耳朵嗡嗡响一天',
    '当一天和尚，撞钟，耳朵一天嗡嗡响',
    '当一天撞钟和尚，一天耳朵嗡嗡响',
    '和尚耳朵嗡嗡响，当一天，撞一天钟',
    '和尚一天撞一天钟，当耳朵嗡嗡响',
  ],
  silly: { 撞一天耳朵: '别撞我耳朵！', 撞一天和尚: '哎哟！我会疼！' },
  tip: '先当和尚，再撞钟',
  winText: '方丈：明天换你敲木鱼！',
  loseText: '钟响了，人没醒！',
};
