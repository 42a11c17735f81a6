import type { StrokeData } from '../types';

/** A tree with earth at its root; a beaver looks for something to gnaw. */
export const table: StrokeData = {
  places: {},
  record: { gameAloneBundle: 'level158', loseText: '连线成功，主线任务完成！' },
  play: 'swiped',
  names: { parts: 'Shu_TuActives', part: 'chunActive', piece: 'placeTS_1' },
  clips: { click: 'mainSound/click', none: 'mainSound/tuoline' },
  pinyin: 'tones',
  character: '树',
  outline: '树土',
  goal: 22,
  title: '找到22个字',
  answer: '八才柽寸杜对二怪木权枝圣十士丨树土一乂又支三',
  winText: '你可真是找字达人',
  cuts: '0 1 2 3 4 5 6:0-24 6:24-100 7 8 9 10 11 12 13',
  hides: `
    八: 3 4
    才: 1 2 3
    柽: 1 2 3 4 7 8 9 13 14 15
    寸: 10 11 12
    杜: 1 2 3 4 13 14 15
    对: 7 8 9 10 11 12
    二: 13 15 | 5 7
    怪: 2 3 4 7 8 9 13 14 15
    木: 1 2 3 4
    权: 1 2 3 4 7 8 9
    枝: 1 2 3 4 5 6 7 8 9
    圣: 7 8 9 13 14 15
    十: 5 6 | 1 2 | 13 14
    士: 5 6 7
    丨: 2 | 6 | 14
    树: 1 2 3 4 7 8 9 10 11 12
    土: 13 14 15
    一: 10 | 1 | 5 | 7 | 13 | 15
    乂: 8 9
    又: 7 8 9
    支: 5 6 7 8 9
    三: 5 7 13 | 5 7 15 | 7 13 15
  `,
  backdrop: 'park',
  ink: '#6b4426',
  weight: 12,
  taken: '#3f9a4a',
  board: 'wood',
  square: [620, 0, -30],
  reader: { who: 'beaver', voice: 'tiny', size: 180, x: -256 },
  lines: {
    opens: '先找字，再啃树！',
    misses: ['硌牙！', '这根啃不动！', '树叶都笑了！'],
    wins: '舍不得啃了！',
  },
  treats: {
    picture: 'evergreen-tree',
    at: [
      [64, -352, 96],
      [190, -338, 112],
      [316, -352, 96],
    ],
  },
};
