import type { Typed } from '../types';

/** Whoever praises somebody has won already. */
export const table: Typed = {
  kind: 'reply',
  name: 'Level_InputReply',
  title: '说句好话，谁都行',
  levelTitle: '夸一句',
  tip: '想想今天谁对你好',
  winText: '会夸人的人，自己也发光！',
  backdrop: 'living-room',
  host: { who: 'grandma', voice: 'grandma' },
  opens: '夸谁都行！',
  asks: '今天你想夸谁？夸一句！',
  praise: [
    '这话甜得要放冰箱！',
    '听的人，走路都带风！',
    '月亮都探头来听！',
    '会夸人的人，自己也发光！',
  ],
};
