import type { Quiz } from '../types';

/** A boy has recorded the farm in the morning. */
export const table: Quiz = {
  name: 'LevelWDN_2',
  title: '点录音机，听听是谁',
  levelTitle: '谁在叫',
  tip: '听完再选，可以再点录音机多听几遍',
  winText: '公鸡：我叫得好听吧！',
  loseText: '再听一遍！',
  backdrop: 'farmyard',
  host: { who: 'boy', voice: 'boy' },
  opens: '我录到了什么？',
  way: 'listen',
  clips: ['clip-rooster', 'clip-pig'],
  questions: [
    '请问这是哪种动物的声音 | *公鸡 → 它每天四点就叫！ | 闹钟 → 闹钟：我可没长翅膀！ | 喇叭 → 喇叭：嘀嘀！不是我！',
    '请问这是哪种动物的声音 | 摩托车 → 摩托车：我没加油，没响！ | 爸爸打呼噜 → 爸爸：我还没睡呢！ | *小猪 → 它在等开饭！',
  ],
};
