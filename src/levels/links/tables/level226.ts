import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { normal: 76, rmhj: 28 },
  record: { levelType: 1 },
  look: 'embroidery',
  rules: { timer: 'everywhere' },
  title: '听听隔壁在干什么',
  levelTitle: '隔壁的声音',
  task: '耳朵贴墙上，\n隔壁在干啥？',
  winText: '隔壁喊：别听了，来吃饭！',
  loseText: '隔壁也关灯睡了',
  pairs: [
    [heard('doorbell', '叮咚！'), '按门铃', '来啦来啦！'],
    [heard('sizzle', '滋啦——'), '炒菜', '加点辣椒！'],
    [heard('hammer', '咚！咚！'), '敲钉子', '小心手指！'],
    [heard('slurp', '吸溜！'), '吃面条', '给我留一口！'],
    [heard('typing', '哒哒哒哒'), '打字', '又在加班呀！'],
    [heard('snore', '呼——噜——'), '睡午觉', '墙都在抖！'],
    [heard('toot', '噗！'), '不是我', '那是谁？'],
  ],
};
