import type { Quiz } from '../types';

/** What old people say, and how it goes on. */
export const table: Quiz = {
  name: 'Level_46',
  title: '快速答题：老话怎么说',
  levelTitle: '快速答题2',
  tip: '去问问爷爷奶奶',
  winText: '王婆：会说话，送你个瓜！',
  loseText: '老话不是这么说的！',
  backdrop: 'morning-market',
  host: { who: 'aunt', voice: 'woman' },
  opens: '瓜甜，话也甜！',
  way: 'quick',
  questions: [
    '孔夫子搬家，净是什么？ | 锅 | *书 → 净是书，净是输！',
    '铁公鸡身上能拔几根毛？ | 三根 | *一毛不拔 → 跟我家老头一样！',
    '王婆卖瓜，夸谁的瓜？ | *自己的 → 我不夸，谁夸？ | 别人的',
    '八仙里，谁倒着骑驴？ | 铁拐李 | 何仙姑 | *张果老 → 驴都看晕啦！',
    '兔子的尾巴，怎么样？ | 甩不开 | *长不了',
  ],
};
