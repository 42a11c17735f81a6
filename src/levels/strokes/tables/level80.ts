import type { StrokeData } from '../types';

/** 申 is the monkey among the twelve animals. */
export const table: StrokeData = {
  places: { normal: 19 },
  record: { gameAloneBundle: 'level80' },
  play: 'swiped',
  names: { parts: 'ShenActives', part: 'shenActive', piece: 'placeShen' },
  clips: { click: 'level80/sound/click', none: 'level80/sound/tuoline', saysNoneOnce: true },
  character: '申',
  goal: 13,
  title: '至少找到13个字',
  answer: '甲由田口上十丰土中一二三王干工申曱甴山曰士丨川⺕巾',
  winText: '你可真是找字达人',
  winLine: '剩下的字，猴子拿去换桃！',
  cuts: '0 1:0-58 1:58-100 2:0-51 2:51-100 3:0-51 3:51-100 4:0-25 4:25-42 4:42-58 4:58-100',
  hides: `
    甲: 1 2 3 4 5 6 7 9 10 11
    ⺕: 2 3 4 5 6 7
    甴: 1 2 3 4 5 6 7 8 9
    曱: 1 2 3 4 5 6 7 10 11
    丨: 8 9 10 11 | 1 | 3 | 8 | 8 9 | 8 9 10 | 9 | 9 10 | 9 10 11 | 10 | 10 11 | 11
    由: 1 2 3 4 5 6 7 8 9 10
    田: 1 2 3 4 5 6 7 9 10
    口: 1 2 3 6 7
    上: 5 6 7 9 10 | 5 6 7 8 9 10
    十: 4 5 9 10 | 2 8 9 | 2 8 9 10 | 2 8 9 10 11 | 6 7 9 10 11 | 6 7 10 11
    丰: 2 4 5 6 7 8 9 10 11
    土: 4 5 6 7 9 10 | 4 5 6 7 8 9 10
    中: 1 2 3 6 7 8 9 10 11
    一: 2 | 4 5 | 6 7
    二: 2 6 7 | 2 4 5 | 4 5 6 7
    三: 2 4 5 6 7
    王: 2 4 5 6 7 9 10
    干: 4 5 6 7 10 11
    工: 2 6 7 9 10 | 2 4 5 9 | 4 5 6 7 10
    申: 1 2 3 4 5 6 7 8 9 10 11
    山: 1 3 6 7 8 9 10
    曰: 1 2 3 4 5 6 7
    士: 2 4 5 8 9
    川: 1 3 9 10
    巾: 1 2 3 8 9 10 11
    丅: 2 9 10 11 | 2 9 10 | 4 5 10 | 4 5 10 11
    丄: 2 8 | 4 5 8 9 | 6 7 8 9 10
    冂: 1 2 3
  `,
  backdrop: 'peach-garden',
  ink: '#8a4a24',
  taken: '#e2452f',
  board: 'wood',
  square: [670, 16, -80],
  reader: { who: 'monkey', voice: 'boy', size: 190, x: -250 },
  lines: {
    opens: '申猴身上藏着字！',
    misses: ['猴子看不懂！', '这是香蕉吗？', '抓耳挠腮！'],
    wins: '我满身都是学问！',
  },
  treats: {
    picture: 'peach',
    at: [
      [126, -366, 78],
      [228, -352, 90],
      [328, -366, 78],
    ],
  },
};
