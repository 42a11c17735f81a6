/*
 * Table of a sentence level with an undo button. The word 一 also begins 一家KTV, so where 一洗澡
 * stands, cut passes over the longer word and takes the short one.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  tilePiece: 'timuGeZi128',
  slotPiece: 'daanGeZi128',
  hasUndo: true,
  place: 'bathroom',
  host: { who: 'grandpa', voice: 'grandpa', asks: '啊——啊——啊——', holds: 'microphone', x: -80 },
  things: [['bathtub', 150, -222, 200]],
  title: '爷爷一开嗓，邻居怎么想？',
  levelTitle: '爷爷洗澡',
  words: '楼上开了 楼下邻居都 一家KTV 洗澡 以为 爷爷 一',
  sentences: [
    '爷爷一洗澡，楼下邻居都以为楼上开了一家KTV',
    '楼下邻居都以为，爷爷一洗澡，楼上开了一家KTV',
    '爷爷洗澡，楼下邻居都以为一楼上开了一家KTV',
    '爷爷一洗澡，楼下邻居都以为一家KTV楼上开了',
  ],
  silly: { 楼下邻居都一洗澡: '一起洗？水不够！' },
  tip: '谁一进浴室就开唱？',
  winText: '楼下邻居：再来一首！',
  loseText: '爷爷跑调了，重唱！',
};
