import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: {},
  record: { tips: '特殊处理#label148' },
  look: 'blackboard',
  family: 'text',
  rules: { timer: 'miniGames', timeOut: 'atOnce', highlight: 'bounce' },
  title: '三个字叠罗汉',
  levelTitle: '三叠字连线',
  task: '老师说的字，\n由三个字叠成！',
  winText: '人多力量大，字多也一样！',
  loseText: '字叠太高，灯碰灭了',
  pairs: [
    [spoken('一群牛，往前奔！', 'woman'), '犇', '它就念奔！'],
    [spoken('火苗一串串！', 'woman'), '焱', '它念厌，烫手！'],
    [spoken('水大得看不到边！', 'woman'), '淼', '它念秒！'],
    [spoken('鱼汤真鲜！', 'woman'), '鱻', '它就念鲜！'],
    [spoken('土堆，越堆越高！', 'woman'), '垚', '它念摇！'],
    [spoken('羊肉，味道真膻！', 'woman'), '羴', '它就念膻！'],
    [spoken('马儿，一起跑！', 'woman'), '骉', '它念标！'],
    [spoken('毛多，软绵绵！', 'woman'), '毳', '它念翠，好痒！'],
  ],
};
