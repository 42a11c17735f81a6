import type { StrokeData } from '../types';

/** 嘴 is a mouth, and the hippo has the biggest: it eats every character that is found. */
export const table: StrokeData = {
  places: { normal: 52 },
  record: { gameAloneBundle: 'level122' },
  play: 'touched',
  names: { parts: 'ChaoActives', part: 'chunActive', piece: 'placeZui' },
  clips: { click: 'mainSound/click' },
  pinyin: 'plain',
  character: '嘴',
  goal: 14,
  title: '至少找到14个字',
  answer: '口一二三月此止匕用嘴呲唃丨叱干角',
  winText: '你可真是找字达人',
  cuts: '0 1:0-50 1:50-100 2 3 4 5 6 7 8 9 10 11 12:0-37 12:37-100 13 14 15',
  hides: `
    口: 1 2 3 4
    一: 14 | 2 | 4 | 16 | 17
    二: 16 17 | 2 4 | 14 16 | 14 17
    三: 14 16 17
    月: 13 14 15 16 17
    此: 5 6 7 8 9 10
    止: 5 6 7 8
    匕: 9 10
    用: 13 14 15 16 17 18
    嘴: 1 2 3 4 5 6 7 8 9 10 11 12 13 14 15 16 17 18
    呲: 1 2 3 4 5 6 7 8 9 10
    唃: 1 2 3 4 11 12 13 14 15 16 17 18
    丨: 18 | 1 | 3 | 5 | 7
    叱: 1 2 3 4 9 10
    干: 14 16 18 | 14 17 18 | 16 17 18
    角: 11 12 13 14 15 16 17 18
  `,
  backdrop: 'kitchen',
  ink: '#c9473f',
  weight: 8,
  taken: '#ffb21f',
  found: '#2f62a8',
  board: 'wood',
  square: [700, 25, -80],
  reader: {
    who: 'hippopotamus',
    voice: 'pig',
    size: 190,
    x: -250,
    eats: 'dumpling',
    isCramped: true,
  },
  lines: {
    opens: '嘴饿了，要吃字！',
    misses: ['呸！咬不动！', '塞牙了！', '这个没吃过！'],
    wins: '嗝……饱啦！',
  },
  treats: {
    picture: 'steaming-bowl',
    at: [
      [318, -364, 84],
      [318, -282, 84],
    ],
  },
};
