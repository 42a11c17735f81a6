import type { StrokeData } from '../types';

/** What the farmer calls gold: with every character found, another sunflower grows. */
export const table: StrokeData = {
  places: { normal: 29 },
  record: { gameAloneBundle: 'level151', loseText: '连线成功，主线任务完成！' },
  play: 'swiped',
  names: { parts: 'FenActives', part: 'chunActive', piece: 'placeFen' },
  clips: { click: 'level151/sound/click', none: 'level151/sound/tuoline', saysNoneOnce: true },
  pinyin: 'tones',
  character: '粪',
  goal: 19,
  title: '找到19个字',
  answer: '八二廾共一才米木廿长三十丨土七粪上匕，还有共去掉下横',
  winText: '你可真是找字达人',
  cuts: '0 1 2 3 4 5 6:0-30 6:30-71 6:71-100 7 8 9:0-36 9:36-57 9:57-100 10 11',
  hides: `
    八: 5 6 | 15 16
    bài: 7 8 9 10 11 15 16
    二: 3 7 8 9 | 7 8 9 12 13 14 | 3 12 13 14 | 7 12 | 8 13 | 9 14 | 7 8 12 13 | 8 9 13 14 | 8 12 13 14
    廾: 7 8 9 10 11
    共: 7 8 9 10 11 12 13 14 15 16
    一: 3 | 7 | 8 | 9 | 12 | 13 | 14 | 7 8 | 7 8 9 | 8 9 | 12 13 | 12 13 14 | 13 14
    才: 3 4 5
    米: 1 2 3 4 5 6
    木: 3 4 5 6
    廿: 7 8 9 10 11 13
    长: 2 3 4 6
    三: 3 7 8 9 12 13 14 | 3 7 8 12 13 | 3 8 9 13 14 | 3 8 12 13 14
    十: 3 4 | 7 8 10 | 8 9 11 | 7 8 9 10 | 7 8 9 11
    丨: 4 | 10 | 11
    土: 7 8 10 12 13 | 8 9 11 13 14 | 7 8 9 10 12 13 14 | 7 8 9 11 12 13 14 | 3 4 12 13 14 | 3 4 7 8 9 | 7 8 10 12 13 14 | 8 9 11 12 13 14
    七: 7 8 10 13 | 8 9 11 14 | 7 8 10 13 14 | 7 8 9 10 13 | 7 8 9 10 13 14 | 7 8 9 11 14
    粪: 1 2 3 4 5 6 7 8 9 10 11 12 13 14 15 16
    上: 8 10 12 13 | 9 11 13 14 | 8 10 12 13 14 | 9 11 12 13 14 | 8 9 10 12 13 14
    匕: 8 10 13 | 9 11 14 | 8 10 13 14 | 8 9 10 13 | 8 9 10 13 14
  `,
  backdrop: 'furrows',
  ink: '#7a4a22',
  weight: 20,
  taken: '#e0562a',
  board: 'bamboo',
  square: [590, 28, -38],
  reader: { who: 'farmer', voice: 'man', size: 160, x: -276, isCramped: true },
  lines: {
    opens: '庄稼全靠它当家！',
    misses: ['这不长庄稼。', '白忙一场！', '再刨一刨！'],
    wins: '今年大丰收！',
  },
  treats: {
    picture: 'sunflower',
    at: [
      [312, -350, 130],
      [216, -374, 96],
      [-326, -20, 100],
      [326, -60, 110],
      [-306, 110, 84],
      [316, 80, 88],
    ],
  },
};
