// An old doctor cannot read his own prescription. Whoever opens the wrong drawer has a patient with
// grass on his head.
import type { DrawData } from '../types';

/**
 * The record is spread last in `family.level`, so `Level_6` and `lv00006` replace the names made
 * from the number, while `level` remains 171. `hints` is cut at the plain comma only: five parts,
 * four steps and the question, with one line of `says` for each. The right face is a character, so
 * the tip ends in `#芍`.
 */
export const table: DrawData = {
  places: { normal: 7 },
  record: {
    mode: 0,
    name: 'Level_6',
    gameAloneBundle: 'lv00006',
    title: '大夫说一笔，你画一笔',
    levelTitle: '大夫的药方',
    winText: '嗝儿停了，头上还开花啦！',
    loseText: '你画的啥你自己都不知道吗？',
  },
  tip: '老大夫说一笔，你写一笔，再到抽屉上找一样的字',
  winLine: '嗝儿停了，头上还开花啦！',
  hints: "这个字是草字头,它的这一笔画是'撇',它的这一笔画是'横折钩',最后一笔是'点',请选择正确答案",
  says: [
    '草字头，长草啦！',
    '撇，像我的胡子！',
    '横折钩，拐个弯！',
    '点，一滴苦药！',
    '抽屉里找找看！',
  ],
  verdict: '比我写得清楚！',
  enough: '够啦，药方不是画！',
  showsProgress: false,
  backdrop: 'medicine-shop',
  counter: { light: '#a9683a', dark: '#6f3d20', rim: '#4f2a14', edge: '#d99a58' },
  props: [
    ['inkstone', 318, 30, 104],
    ['teapot', -318, 34, 104],
  ],
  reader: { who: 'wiseman', voice: 'grandpa' },
  guest: { who: 'man', voice: 'man', begs: '嗝！快抓药！', noise: 'hiccup', isFirst: true },
  taker: 'guest',
  card: 'medicine-drawer',
  answers: {
    A: { face: '草', out: 'sprout', says: '我头上长草了！' },
    B: { face: '勺', out: 'spoon', says: '嗝！这是勺子！' },
    C: { face: '芍', out: 'hibiscus', says: '咦？不打嗝了！' },
    D: { face: '苟', out: 'dog-face', says: '怎么蹦出条狗？' },
  },
  right: 'C',
};
