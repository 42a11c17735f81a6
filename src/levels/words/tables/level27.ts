/*
 * Table of a sentence level with eight words, 越 among them twice. The silly text takes both and
 * two more, and may stand anywhere in a wrong row.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'washroom',
  host: { who: 'boss', voice: 'man', asks: '一、二、三……没了？' },
  things: [['hair-pick', 120, -60, 100]],
  title: '爸爸天天梳头，结果呢？',
  levelTitle: '爸爸的头发',
  words: '少 了 越 的 梳 爸爸 头发 越',
  sentences: [
    '爸爸的头发，越梳越少了',
    '越梳，爸爸的头发越少了',
    '爸爸头发越梳越少了的',
    '头发越梳越少了的爸爸',
    '越梳头发越少了的爸爸',
    '爸爸越梳头发越少了的',
    '爸爸越梳越少了的头发',
  ],
  silly: { 越少越梳: '都少了，还梳什么！' },
  tip: '梳子上比头上多',
  winText: '爸爸：别数了！',
  loseText: '梳子都听不懂！',
};
