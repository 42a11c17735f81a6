/*
 * Table of a sentence level with seven words. Both silly texts use all seven, so each is heard
 * only for exactly that row, and the two orders need a key each though they share one line.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'beach',
  host: {
    who: 'grandpa',
    voice: 'grandpa',
    asks: '嘘，鱼快来了！',
    holds: ['straight-rod', 5],
    x: -50,
  },
  things: [
    ['mosquito', -150, 20, 70],
    ['mosquito', 170, 20, 56],
    ['bucket', -170, -222, 110],
  ],
  title: '爷爷钓了一天鱼，谁吃饱了？',
  levelTitle: '爷爷钓鱼',
  words: '蚊子 鱼 喂饱了 一天 爷爷 钓了 倒',
  sentences: [
    '爷爷钓了一天鱼，倒喂饱了蚊子',
    '爷爷钓了一天鱼，蚊子倒喂饱了',
    '蚊子倒喂饱了，爷爷钓了一天鱼',
    '爷爷倒钓了一天鱼，喂饱了蚊子',
    '爷爷喂饱了蚊子，倒钓了一天鱼',
    '爷爷倒喂饱了蚊子，钓了一天鱼',
    '钓了一天鱼，爷爷倒喂饱了蚊子',
    '一天，爷爷钓了鱼，倒喂饱了蚊子',
    '鱼钓了一天，爷爷倒喂饱了蚊子',
    '爷爷鱼钓了一天，倒喂饱了蚊子',
    '爷爷钓了鱼一天，倒喂饱了蚊子',
  ],
  silly: {
    蚊子钓了一天鱼倒喂饱了爷爷: '爷爷：蚊子还会钓鱼？',
    蚊子钓了一天鱼爷爷倒喂饱了: '爷爷：蚊子还会钓鱼？',
  },
  tip: '桶是空的，腿上全是包',
  winText: '蚊子：谢谢爷爷款待！',
  loseText: '爷爷一拍腿，鱼吓跑了！',
};
