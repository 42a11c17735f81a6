import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 15, normal: 38 },
  differs: { normal: { levelType: 1 } },
  look: 'matchmaker',
  host: ['monk', 'man'],
  rules: { seconds: 90, highlight: 'shrink' },
  title: '数鼓声，连成语',
  levelTitle: '数鼓声连成语',
  task: '敲了几下鼓？\n数一数！',
  refusals: ['阿弥陀佛，重数！', '数漏一下啦！', '掰着手指数嘛！'],
  nearly: {
    '咚咚，咚咚，咚咚，咚咚七上八下': '八下有了，七上呢？',
    '咚咚，咚咚，咚咚，咚八仙过海': '还有一位没上船！',
    咚咚一锤定音: '一锤就够啦！',
    咚二话不说: '你才说了一句！',
    '咚咚，咚咚三顾茅庐': '第四回，他搬家了！',
    咚咚三顾茅庐: '再去一趟就在家！',
  },
  winText: '八仙听着鼓点，都过了海！',
  loseText: '鼓还在响，灯先关了',
  flies: ['sailboat', 'water-wave', 'drum'],
  pairs: [
    [heard('drum-3', '咚咚，咚'), '三顾茅庐', '诸葛亮在家吗？', 'hut'],
    [heard('drum-1', '咚'), '一锤定音', '一下就说定！', 'hammer'],
    [heard('drum-5', '咚咚，咚咚，咚'), '五体投地', '地板真凉！', 'folded-hands'],
    [heard('drum-2', '咚咚'), '二话不说', '说的就是你！', 'zipper-mouth-face'],
    [heard('drum-7', '咚咚，咚咚，咚咚，咚'), '七上八下', '心跳得比鼓快！', 'beating-heart'],
    [heard('drum-4', '咚咚，咚咚'), '四面楚歌', '霸王，快跑！', 'musical-notes'],
    [heard('drum-6', '咚咚，咚咚，咚咚'), '六神无主', '我数到哪儿了？', 'face-with-spiral-eyes'],
    [heard('drum-8', '咚咚，咚咚，咚咚，咚咚'), '八仙过海', '手都敲酸啦！', 'sailboat'],
  ],
};
