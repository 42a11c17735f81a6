import type { StrokeData } from '../types';

/** A spring morning at the river: the ducks are the first to know that the water is warm. */
export const table: StrokeData = {
  places: {},
  play: 'touched',
  neverRests: true,
  names: { parts: 'chunActives', part: 'chunActive', piece: 'placeChun' },
  clips: { click: 'level90/click' },
  character: '春',
  goal: 10,
  title: '至少找到10个字',
  answer: '春八大夻夫人天吞口日一二三',
  winText: '你可真是找字达人',
  winLine: '兔子说：春天是我先找到的！',
  cuts: '0 1 2 3:0-33 3:33-100 4 5 6:0-38 6:38-100 7 8',
  hides: `
    春: 1 2 3 4 5 6 7 8 9 10 11
    八: 5 6
    大: 3 4 5 6
    夻: 3 5 6 7 8 9 11
    夫: 2 3 4 5 6
    人: 4 5 6
    天: 2 3 5 6
    吞: 2 3 5 6 7 8 9 11
    口: 7 8 9 11
    日: 7 8 9 10 11
    一: 1 | 2 | 3 | 8 | 10 | 11
    二: 1 2 | 2 3 | 1 3 | 8 10 | 8 11 | 10 11
    三: 1 2 3 | 8 10 11
  `,
  backdrop: 'riverbank',
  ink: '#3f8f3a',
  weight: 20,
  taken: '#f2577c',
  board: 'cloth',
  square: [570, 4, -22],
  reader: { who: 'rabbit', voice: 'girl', size: 160, x: -262 },
  lines: {
    opens: '春天里藏着字！',
    misses: ['花还没开呢！', '再等一场春雨！', '蹦错地方了！'],
    wins: '春天全找到啦！',
  },
  treats: {
    picture: 'duck',
    at: [
      [92, -340, 84],
      [206, -318, 96],
      [318, -346, 84],
    ],
  },
};
