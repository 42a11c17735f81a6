import type { StrokeData } from '../types';

/** A field is a character that one can walk through: a buffalo ploughs 田, and rice comes up. */
export const table: StrokeData = {
  places: { normal: 51 },
  record: { loseText: '连线成功，主线任务完成！' },
  play: 'followed',
  names: { parts: 'ChaoActives', part: 'chunActive', piece: 'placeTian' },
  clips: { click: 'level137/click' },
  pinyin: 'plain',
  character: '田',
  goal: 20,
  title: '找到20个字',
  answer: '丨卜王上下干⺕丅工十丄匚曰口一二三土田，还有王去掉中横左半',
  winText: '你可真是找字达人',
  cuts: '0 1:0-25 1:25-52 1:52-100 2:0-49 2:49-100 3 4:0-47 4:47-100',
  hides: `
    丨: 7 | 1 | 4
    卜: 6 7
    王: 2 3 5 6 7 8 9
    上: 6 7 8 9
    下: 2 3 6 7
    干: 2 3 5 6 7
    jù: 2 3 6 7 8 9
    ⺕: 2 3 4 5 6 8 9 | 2 5 7 8 | 3 4 6 9
    丅: 2 3 7
    工: 2 3 7 8 9
    十: 5 6 7
    丄: 7 8 9
    匚: 1 2 3 8 9 | 3 7 9 | 1 2 8
    曰: 1 2 3 4 5 6 8 9 | 1 2 5 7 8 | 3 4 6 7 9
    口: 1 2 3 4 8 9 | 1 2 7 8 | 3 4 7 9
    一: 5 6 | 2 | 3 | 5 | 6 | 8 | 9 | 2 3 | 8 9
    二: 5 6 8 9 | 5 8 | 6 9 | 5 8 9 | 6 8 9 | 2 3 5 6 | 2 3 8 9 | 2 5 | 2 8 | 3 6 | 3 9
    三: 2 3 5 6 8 9 | 2 5 8 | 3 6 9
    土: 5 6 7 8 9
    田: 1 2 3 4 5 6 7 8 9
  `,
  backdrop: 'paddies',
  ink: '#8a5a2c',
  taken: '#e2452f',
  board: 'bamboo',
  square: [750, 10, -14],
  reader: { who: 'water-buffalo', voice: 'pig', size: 190, x: -254 },
  lines: {
    opens: '哞！帮我犁田吧！',
    misses: ['哞？犁歪了！', '这个没见过！', '牛都看不懂！'],
    wins: '哞！粮食满仓！',
  },
  treats: {
    picture: 'sheaf-of-rice',
    at: [
      [60, -360, 104],
      [186, -350, 116],
      [312, -360, 104],
      [-330, -90, 90],
      [334, -90, 90],
    ],
  },
};
