// A ghost looks for a home and spells what should stand at its door; the landlady gives a discount,
// since the house is haunted.
import type { DrawData } from '../types';

export const table: DrawData = {
  places: { normal: 57, rmhj: 7 },
  record: {
    title: '小鬼说一笔，你画一笔',
    levelTitle: '小鬼找家',
    winText: '小鬼有家了，房东却搬走啦！',
    loseText: '你画的啥你自己都不知道吗？',
  },
  tip: '小鬼想找个家，它说一笔，你写一笔',
  winLine: '小鬼有家了，房东却搬走啦！',
  hints:
    '这个字是个尸字旁,这一笔画是“横”,这一笔画是“竖”,这一笔画是“竖”,这一笔画是“横折”,最后一笔画是“横”,请选择正确答案',
  says: [
    '尸字旁，像我吧！',
    '一横，架根梁！',
    '一竖，立柱子！',
    '再一竖，砌墙！',
    '横折，盖屋顶！',
    '一横，铺地板！',
    '哪块是我家？',
  ],
  verdict: '手不抖，胆真大！',
  enough: '别画啦，天要亮了！',
  showsProgress: true,
  backdrop: 'courtyard',
  counter: { light: '#5d5f96', dark: '#33315e', rim: '#23214a', edge: '#8d8fc8' },
  props: [
    ['candle-lit', -318, 40, 56],
    ['key', 318, 20, 92],
  ],
  reader: { who: 'ghost', voice: 'ghost', size: 186, sunk: -46 },
  guest: { who: 'landlady', voice: 'woman', begs: '闹鬼，打八折！', noise: 'coins' },
  taker: 'reader',
  card: 'door-plate',
  answers: {
    A: { face: '层', out: 'pancakes', says: '我不住千层饼！' },
    B: { face: '局', out: 'police-officer', says: '别抓我，我自首！' },
    C: { face: '尿', out: 'toilet', says: '我不住厕所！' },
    D: { face: '居', out: 'house', says: '我有家啦！' },
  },
  right: 'D',
};
