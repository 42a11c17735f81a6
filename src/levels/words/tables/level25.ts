/*
 * Table of a sentence level with eight words. 蹦 and 跶 are separate tiles, and each of the ten
 * accepted sentences uses all eight.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'park',
  host: { who: 'cricket', voice: 'tiny', asks: '蹦！蹦！蹦！' },
  title: '秋天来了，蚂蚱还能怎么样？',
  levelTitle: '秋后蚂蚱',
  words: '蹦 了 天 不 跶 秋后的 几 蚂蚱',
  sentences: [
    '秋后的蚂蚱，蹦跶不了几天',
    '秋后的蚂蚱，蹦跶不几天了',
    '秋后的蚂蚱，蹦跶了不几天',
    '秋后的蚂蚱，不蹦跶几天了',
    '秋后的蚂蚱，几天不蹦跶了',
    '秋后的几天，蚂蚱蹦跶不了',
    '秋后的几天，蚂蚱不蹦跶了',
    '蚂蚱，秋后的几天蹦跶不了',
    '蚂蚱，秋后的几天不蹦跶了',
    '蚂蚱，蹦跶不了秋后的几天',
  ],
  tip: '天快凉了，谁还在草里跳？',
  winText: '蚂蚱：那我今天先跳个够！',
  loseText: '蚂蚱没听懂，跳走了！',
};
