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
  refusals: ['嘘！被发现了！', '墙太厚，没听清！', '隔壁也在听你！'],
  nearly: {
    '噗！炒菜': '这菜什么味儿？',
    '噗！睡大觉': '睡着了也算你的！',
    '吸溜！炒菜': '还没熟就吃上了？',
    '咚！咚！按门铃': '有铃不按，非要敲？',
    哒哒哒哒敲钉子: '这钉子敲得真急！',
    '呼——噜——吃面条': '这碗面可真大！',
    '呼——噜——不是我': '谁都说自己不打呼！',
  },
  winText: '隔壁喊：别听了，来吃饭！',
  loseText: '隔壁也关灯睡了',
  flies: ['cooked-rice', 'chopsticks', 'meat-on-bone'],
  pairs: [
    [heard('doorbell', '叮咚！'), '按门铃', '来啦来啦！', 'bell'],
    [heard('sizzle', '滋啦——'), '炒菜', '加点辣椒！', 'cooking'],
    [heard('hammer', '咚！咚！'), '敲钉子', '小心手指！', 'hammer'],
    [heard('slurp', '吸溜！'), '吃面条', '给我留一口！', 'steaming-bowl'],
    [heard('typing', '哒哒哒哒'), '打字', '又在加班呀！', 'keyboard'],
    [heard('snore', '呼——噜——'), '睡大觉', '墙都在抖！', 'sleeping-face'],
    [heard('toot', '噗！'), '不是我', '那是谁？', 'dashing-away'],
  ],
};
