import type { Quiz } from '../types';

/** Little traps of every day. */
export const table: Quiz = {
  name: 'Level_45',
  title: '快速答题：小心有坑',
  levelTitle: '快速答题',
  tip: '先想一想，别急着点',
  winText: '小明：你比我妈还清楚！',
  loseText: '掉坑里了！',
  backdrop: 'park',
  host: { who: 'boy', voice: 'boy' },
  opens: '五道题，敢来吗？',
  way: 'quick',
  questions: [
    '一斤棉花和一斤铁，哪个重？ | *一样重 → 都是一斤嘛！ | 铁',
    '什么瓜不能吃？ | *傻瓜 → 嘿，可别看我！ | 南瓜',
    '树上十只鸟，来了一只猫，还剩几只？ | 九只 | *一只不剩 → 猫白来一趟！',
    '小明家三兄弟：大毛、二毛，还有谁？ | *小明 → 正是我！ | 小毛',
    '什么东西越洗越脏？ | 手 | *水',
  ],
};
