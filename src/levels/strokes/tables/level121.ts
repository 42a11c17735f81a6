import type { StrokeData } from '../types';

/** 嘲 is to mock: a parrot on the stage laughs at every mistake, and the audience with it. */
export const table: StrokeData = {
  places: { normal: 42 },
  play: 'touched',
  names: { parts: 'ChaoActives', part: 'chunActive', piece: 'placeChao' },
  clips: { click: 'level121/click' },
  pinyin: 'plain',
  character: '嘲',
  goal: 14,
  title: '至少找到14个字',
  answer: '口十古早日旦亘士干明月嘲一二三丨呾咺咕叶朝胡',
  winText: '你可真是找字达人',
  cuts: '0 1:0-50 1:50-100 2 3 4 5 6:0-50 6:50-100 7 8 9 10 11 12:0-14 12:14-100 13 14',
  hides: `
    口: 1 2 3 4 | 7 8 9 11
    十: 12 13 | 5 6
    古: 5 6 7 8 9 11
    早: 7 8 9 10 11 12 13
    日: 7 8 9 10 11
    旦: 7 8 9 10 11 12
    丨: 13 | 1 | 3 | 7 | 9 | 6
    二: 17 18 | 2 4 | 5 8 | 10 11 | 11 12 | 5 10 | 5 11 | 5 12 | 8 10 | 8 11 | 8 12 | 10 12 | 15 17 | 15 18
    一: 12 | 2 | 4 | 5 | 8 | 10 | 11 | 15 | 17 | 18
    明: 7 8 9 10 11 14 15 16 17 18
    干: 11 12 13
    士: 5 6 8
    亘: 5 7 8 9 10 11 12
    呾: 1 2 3 4 7 8 9 10 11 12
    咺: 1 2 3 4 5 7 8 9 10 11 12
    咕: 1 2 3 4 5 6 7 8 9 11
    叶: 1 2 3 4 12 13 | 1 2 3 4 5 6
    嘲: 1 2 3 4 5 6 7 8 9 10 11 12 13 14 15 16 17 18
    月: 14 15 16 17 18
    三: 8 10 11 | 5 10 12 | 10 11 12 | 15 17 18 | 5 8 10 | 5 8 11 | 5 8 12 | 5 10 11 | 5 11 12 | 8 10 12 | 8 11 12
    朝: 5 6 7 8 9 10 11 12 13 14 15 16 17 18
    胡: 5 6 7 8 9 11 14 15 16 17 18
  `,
  backdrop: 'stage',
  ink: '#fff0c9',
  rim: '#7a2418',
  weight: 10,
  taken: '#ff7a1f',
  board: 'cloth',
  square: [700, 28, -88],
  reader: { who: 'parrot', voice: 'cat', size: 170, x: -262 },
  lines: {
    opens: '找不到？哈哈哈！',
    misses: ['哈哈，不认识！', '笑掉我的毛！', '我闭眼都行！'],
    wins: '我……我服了！',
  },
  treats: {
    picture: 'face-with-tears-of-joy',
    at: [
      [-336, 150, 66],
      [338, 170, 66],
      [-336, -130, 66],
    ],
  },
};
