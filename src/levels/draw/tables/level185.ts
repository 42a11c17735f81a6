// A farmer sells baked sweet potatoes under a name that nobody outside his village can write.
import type { DrawData } from '../types';

export const table: DrawData = {
  places: { rmhj: 3 },
  record: {
    title: '大叔说一笔，你画一笔',
    levelTitle: '红薯叫什么',
    winText: '红苕就是红薯，甜到心里！',
    loseText: '你画的啥你自己都不知道吗？',
  },
  tip: '大叔卖的是红薯，他们村叫“红”什么？',
  winLine: '红苕就是红薯，甜到心里！',
  hints:
    '这个字是个草字头,这一笔画是“横折钩”位置偏上,这一笔画是“撇”,这一笔画是“竖”,这一笔画是“横折”,最后一笔画是“横”,请选择正确答案',
  says: [
    '草字头，是叶子！',
    '横折钩，像锄头！',
    '一撇，挖一下！',
    '一竖，插根签！',
    '横折，包起来！',
    '一横，出炉喽！',
    '哪一包？快挑！',
  ],
  verdict: '字也香喷喷！',
  enough: '别画啦，要凉了！',
  showsProgress: true,
  backdrop: 'plum-yard',
  counter: { light: '#c9824a', dark: '#84492a', rim: '#5d2f18', edge: '#f0b878' },
  props: [
    ['roasted-sweet-potato', -318, 30, 100],
    ['fire', 318, 24, 84],
  ],
  reader: { who: 'farmer', voice: 'man' },
  guest: { who: 'girl', voice: 'girl', begs: '好香！我饿了！', noise: 'gulp', size: 290 },
  taker: 'guest',
  card: 'paper-bag',
  answers: {
    A: { face: '苦', out: 'cucumber', says: '呸！苦死了！' },
    B: { face: '苕', out: 'roasted-sweet-potato', says: '哇，好甜呀！' },
    C: { face: '茗', out: 'teacup-without-handle', says: '茶水吃不饱！' },
    // Not 茄: it has the same strokes as 苕.
    D: { face: '芋', out: 'potato', says: '芋头？不够甜！' },
  },
  right: 'B',
};
