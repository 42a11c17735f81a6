import type { Quiz } from '../types';

/** Grandpa's tapes: two old melodies on two instruments. */
export const table: Quiz = {
  name: 'LevelWDN_3',
  title: '点录音机，听爷爷的老磁带',
  levelTitle: '老磁带',
  tip: '叮叮咚咚的有弦，悠悠扬扬的有孔',
  winText: '爷爷：走，咱俩开音乐会！',
  loseText: '再听一遍！',
  backdrop: 'park',
  host: { who: 'grandpa', voice: 'grandpa' },
  opens: '我的老磁带，听听！',
  way: 'listen',
  clips: [
    { noise: 'clip-jasmine', TSoundName: 'FirstT', TTime: 15.2, QsoundName: 'FirstQ', QTime: 4 },
    {
      noise: 'clip-tigers',
      TSoundName: 'SencondT',
      TTime: 13.8,
      QsoundName: 'SencondQ',
      QTime: 4.2,
    },
  ],
  questions: [
    '请问刚才这首曲子是用什么弹的呢 | 算盘 | *古筝 | 晾衣架',
    '请问这首小曲是用什么吹的呢 | *笛子 → 我吹的！假牙差点飞了！ | 茶壶 | 鼻子',
  ],
};
