// A peasant tells the magistrate what the monster looked like, and whoever draws finds it among four
// that were caught.
import type { DrawData } from '../types';

/**
 * The faces are pictures, so the tip ends in `#B` instead of a character. The four colours follow
 * the order of the four steps, and the plays tap `colour1` to `colour4` accordingly; moving a
 * colour or a hint alone would have them draw in the wrong one. Without a `title` the record keeps
 * the default from `family.level`.
 */
export const table: DrawData = {
  places: { normal: 67, rmhj: 17 },
  record: {
    levelTitle: '猜字6',
    winText: '妖怪抓到了，原来是来问路的！',
    loseText: '你画的啥你自己都不知道吗？',
  },
  tip: '眼睛、角、身子、腿，一样一样对着看',
  winLine: '妖怪抓到了，原来是来问路的！',
  hints: '褐色眼睛即是头,一对棕黄色三叉戟的角,黑色L形的身躯,一双红色人字腿,请选择正确答案',
  says: [
    '一只褐眼，瞪着我！',
    '头上顶着叉子！',
    '黑身躯，拐了弯！',
    '红腿，跑得快！',
    '是哪个？快认认！',
  ],
  verdict: '像！比它还丑！',
  enough: '它没那么多腿！',
  showsProgress: true,
  backdrop: 'city-gate',
  counter: { light: '#b4503c', dark: '#7a2c22', rim: '#571c16', edge: '#e8a25c' },
  sheet: 'wanted-sheet',
  colours: ['#8a5226', '#d9992b', '#2b1d18', '#d8352a'],
  brush: 0.6,
  props: [['scroll', 318, 30, 92]],
  reader: { who: 'peasant', voice: 'man' },
  guest: { who: 'official', voice: 'hero', begs: '抓到有赏！', noise: 'coins' },
  taker: 'guest',
  card: 'wanted-card',
  answers: {
    A: { face: 'monster-a', out: 'goat', says: '这是隔壁的羊！' },
    B: { face: 'monster-b', out: 'money-bag', says: '就是它！有赏！' },
    C: { face: 'monster-c', out: 'ox', says: '这是我家的牛！' },
    D: { face: 'monster-d', out: 'snail', says: '它只是只蜗牛！' },
  },
  right: 'B',
};
