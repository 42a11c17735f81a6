// A foreman wants the ground rammed; his strongman only knows what he can read.
import type { DrawData } from '../types';

/**
 * Every step is a single stroke, three for 大 and two for 力, which together make 夯. The six parts
 * of `hints` need six lines in `says`, and a comma inside a hint would add a step. `hammer` is
 * both a prop and what comes out of B, and with `low` it ends 150 below the top of the head.
 */
export const table: DrawData = {
  places: {},
  record: {
    title: '工头说一笔，你画一笔',
    levelTitle: '大力士干活',
    winText: '大力一出，地都平了！',
    loseText: '你画的啥你自己都不知道吗？',
  },
  tip: '上面大，下面力，干起活来嘿哟嘿',
  winLine: '大力一出，地都平了！',
  hints:
    '第一笔画是“横”,这一笔画是“撇”,这一笔画是“捺”,这一笔画是“横折钩”,最后一笔画是“撇”,请选择正确答案',
  says: [
    '一横，像扁担！',
    '一撇，迈左腿！',
    '一捺，迈右腿！',
    '横折钩，弯胳膊！',
    '一撇，用力甩！',
    '地不平，怎么办？',
  ],
  verdict: '这字真有力气！',
  enough: '别画啦，开工了！',
  showsProgress: true,
  backdrop: 'country-road',
  counter: { light: '#c79a5c', dark: '#8b6234', rim: '#6a4722', edge: '#ecc88c' },
  props: [
    ['brick', -318, 20, 92],
    ['hammer', 318, 20, 92],
  ],
  reader: { who: 'worker', voice: 'man' },
  guest: { who: 'strongman', voice: 'hero', begs: '嘿！力气没处使！', noise: 'effort' },
  taker: 'guest',
  card: 'wood-board',
  answers: {
    A: { face: '夸', out: 'clapping-hands', says: '光夸我没用呀！' },
    B: { face: '夯', out: 'hammer', low: 150, says: '嘿哟！地平了！' },
    C: { face: '奔', out: 'running-shoe', says: '跑了谁干活？' },
    D: { face: '夺', out: 'trophy', says: '抢奖杯干嘛？' },
  },
  right: 'B',
};
