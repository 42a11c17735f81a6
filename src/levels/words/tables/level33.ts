/*
 * Gives the data of the teapot saying: each of the seven sentences uses all nine tiles, so they
 * differ only in order and in where the comma stands.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'kitchen',
  host: { who: 'teapot', voice: 'pig', asks: '咕噜咕噜，好香！', size: 260, x: -20 },
  things: [['dumpling', 170, -222, 100]],
  title: '饺子熟了，怎么吃不到？',
  levelTitle: '茶壶煮饺子',
  words: '倒 茶壶 出 里 煮 饺子 有 不 嘴',
  sentences: [
    '茶壶里煮饺子，有嘴倒不出',
    '有嘴倒不出，茶壶里煮饺子',
    '饺子煮茶壶里，有嘴倒不出',
    '饺子茶壶里煮，有嘴倒不出',
    '茶壶里有煮饺子，嘴倒不出',
    '茶壶里有煮饺子，倒不出嘴',
    '茶壶嘴里有煮饺子，倒不出',
  ],
  tip: '壶嘴太小，饺子太胖',
  winText: '饺子：我就住这儿了！',
  loseText: '茶壶：咕噜咕噜？',
};
