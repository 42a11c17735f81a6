import type { Quiz } from '../types';

/** A boy has recorded the farm in the morning. */
export const table: Quiz = {
  name: 'LevelWDN_2',
  title: '点录音机，听听是谁',
  levelTitle: '谁在叫',
  tip: '听完再选，可以再点录音机多听几遍',
  winText: '小男孩：明早四点，再来录！',
  loseText: '再听一遍！',
  backdrop: 'farmyard',
  host: { who: 'boy', voice: 'boy' },
  opens: '我录到了什么？',
  way: 'listen',
  clips: [
    {
      noise: 'clip-rooster',
      TSoundName: 'SencondT',
      TTime: 4.4,
      QsoundName: 'QSound',
      QTime: 2.7,
    },
    { noise: 'clip-pig', TSoundName: 'FirstT', TTime: 2.7, QsoundName: 'QSound', QTime: 2.7 },
  ],
  questions: [
    '请问这是哪种动物的声音 | *公鸡 | 鸭子 | 大鹅',
    '请问这是哪种动物的声音 | 小牛 | 小狗 | *小猪 → 它在等开饭！',
  ],
};
