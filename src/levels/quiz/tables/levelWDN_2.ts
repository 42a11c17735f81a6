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
  clips: ['clip-rooster', 'clip-pig'],
  questions: [
    '请问这是哪种动物的声音 | *公鸡 → 它每天四点就叫！ | 鸭子 → 鸭子：嘎嘎！不是我！ | 大鹅 → 大鹅：我比它响多了！',
    '请问这是哪种动物的声音 | 小牛 → 小牛：哞！不是我！ | 小狗 → 小狗：汪！再听听！ | *小猪 → 它在等开饭！',
  ],
};
