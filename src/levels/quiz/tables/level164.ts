import type { Quiz } from '../types';

/** A teacher has the ends of old lines filled in; what does not fit is crossed out. */
export const table: Quiz = {
  name: 'Level_164',
  title: '把老话说完整',
  levelTitle: '补上缺的字',
  tip: '念出来，顺口的就对了',
  winText: '先生：今天不用抄书了！',
  loseText: '再念一遍！',
  backdrop: 'old-study',
  host: { who: 'wiseman', voice: 'grandpa' },
  opens: '后面是什么？',
  way: 'fill',
  questions: [
    '画龙点__ | :glasses → 龙也近视了？ | *睛 → 哎呀，龙飞走啦！',
    '亡羊补__ | *牢 → 这下羊不丢了！ | :tooth → 羊要看牙医？',
    '不识庐山真面__ | 条 → 诗人饿了？ | *目 → 人在山里，看不清！',
    '但愿人长__ | 胖 → 月饼吃多啦！ | *久 → 一起看月亮！',
    '吾将上下而____ | 爬楼 → 电梯坏了？ | *求索 → 屈原点头了！',
  ],
};
