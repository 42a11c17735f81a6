import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 15, normal: 38 },
  differs: { normal: { levelType: 1 } },
  look: 'matchmaker',
  host: ['monk', 'man'],
  rules: { highlight: 'shrink' },
  title: '数鼓声，连成语',
  levelTitle: '数鼓声连成语',
  task: '敲了几下鼓？\n数一数！',
  winText: '八仙听着鼓点，都过了海！',
  loseText: '鼓还在响，灯先关了',
  pairs: [
    [heard('drum-3', '咚咚，咚'), '三顾茅庐', '诸葛亮在家吗？'],
    [heard('drum-1', '咚'), '一锤定音', '一下就说定！'],
    [heard('drum-5', '咚咚，咚咚，咚'), '五体投地', '地板真凉！'],
    [heard('drum-2', '咚咚'), '二话不说', '说的就是你！'],
    [heard('drum-7', '咚咚，咚咚，咚咚，咚'), '七上八下', '心跳得比鼓快！'],
    [heard('drum-4', '咚咚，咚咚'), '四面楚歌', '霸王，快跑！'],
    [heard('drum-6', '咚咚，咚咚，咚咚'), '六神无主', '我数到哪儿了？'],
    [heard('drum-8', '咚咚，咚咚，咚咚，咚咚'), '八仙过海', '手都敲酸啦！'],
  ],
};
