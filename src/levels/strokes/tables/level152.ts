import type { StrokeData } from '../types';

/** A solemn connoisseur shows a masterpiece of calligraphy. It says 屎. */
export const table: StrokeData = {
  places: { normal: 28 },
  record: { gameAloneBundle: 'level152', loseText: '连线成功，主线任务完成！' },
  play: 'swiped',
  names: { parts: 'ShiActives', part: 'chunActive', piece: 'placeShi' },
  clips: { click: 'level152/sound/click', none: 'mainSound/tuoline' },
  pinyin: 'tones',
  character: '屎',
  goal: 17,
  title: '找到17个字',
  answer: '八二一才米木长三十丨厂尸屎口平干匚',
  winText: '你可真是找字达人',
  cuts: '0:0-55 0:55-100 1 2:0-26 2:26-100 3 4 5 6 7 8',
  hides: `
    八: 10 11 | 5 11
    二: 1 3 | 3 8 | 1 8
    一: 8 | 1 | 3
    米: 6 7 8 9 10 11
    木: 8 9 10 11
    三: 1 3 8
    十: 8 9
    丨: 9
    才: 8 9 10
    厂: 1 4 5 | 3 5 | 1 5
    尸: 1 2 3 4 5 | 1 2 3 5
    长: 7 8 9 11
    屎: 1 2 3 4 5 6 7 8 9 10 11 | 1 2 3 5 6 7 8 9 10 11
    匚: 1 3 4
    口: 1 2 3 4
    干: 3 8 9
    平: 3 6 7 8 9
  `,
  backdrop: 'gallery',
  ink: '#3b3a44',
  taken: '#d6452f',
  board: 'gold',
  square: [474, 0, -12],
  reader: { who: 'scholar', voice: 'grandpa', size: 200, x: -276 },
  lines: {
    opens: '请欣赏稀世名作！',
    misses: ['这不是艺术。', '请勿乱摸展品！', '味道不对。'],
    wins: '镇馆之宝！',
  },
  treats: {
    picture: 'rosette',
    at: [
      [-318, -120, 96],
      [318, -120, 96],
      [-318, 150, 96],
      [318, 150, 96],
    ],
  },
};
