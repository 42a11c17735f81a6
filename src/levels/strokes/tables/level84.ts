import type { StrokeData } from '../types';

/** 甲 is also armour: it stands on the shell of a giant turtle, as the oldest characters did. */
export const table: StrokeData = {
  places: { normal: 41 },
  play: 'pressed',
  names: { parts: 'jiaActives', part: 'jiaActive', piece: 'placeJia' },
  clips: { click: 'mainSound/click' },
  character: '甲',
  goal: 13,
  title: '至少找到13个字',
  answer: '甲田口十土一二三王干工山曰丨川丅丄冂',
  winText: '小狗狗吃肉肉，可可爱爱',
  winLine: '爷爷的背，就是一本书！',
  cuts: '0 1:58-100 1:0-58 2 3 4:0-41 4:41-100',
  hides: `
    甲: 1 2 3 4 5 6 7
    ⺕: 2 3 4 5
    丨: 6 7 | 1 | 2 | 6 | 7
    田: 1 2 3 4 5 6
    口: 1 2 3 5
    十: 4 6 | 4 6 7 | 5 6 7
    土: 4 5 6
    一: 4 | 3 | 5
    二: 4 5 | 3 4 | 3 5
    三: 3 4 5
    王: 3 4 5 6
    干: 3 4 6 | 3 4 6 7 | 3 5 6 7 | 4 5 6 7
    工: 3 5 6
    山: 1 2 5 6
    曰: 1 2 3 4 5
    川: 1 2 6 | 1 2 6 7
    丅: 3 6 | 5 7 | 3 6 7
    丄: 5 6
    冂: 1 2 3
  `,
  backdrop: 'shell',
  ink: '#fff3d0',
  rim: '#5a4226',
  taken: '#d8402c',
  board: 'stone',
  square: [600, 8, -24],
  reader: { who: 'turtle', voice: 'tiny', size: 170, x: -262 },
  lines: {
    opens: '爷爷背上刻着字！',
    misses: ['爷爷没见过！', '慢慢来，不急。', '缩头想一想！'],
    wins: '爷爷学问最大！',
  },
  treats: {
    picture: 'turtle',
    at: [
      [112, -352, 84],
      [216, -338, 92],
      [322, -352, 84],
    ],
  },
};
