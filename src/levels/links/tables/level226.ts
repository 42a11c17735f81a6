import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { normal: 76, rmhj: 28 },
  record: { levelType: 1 },
  look: 'embroidery',
  kind: 'answers',
  rules: {
    timer: 'everywhere',
    leftClips: 'sound/left/*',
    length: 'counts',
    pairClips: 'sound/left/*',
  },
  title: '听听隔壁在干什么',
  levelTitle: '隔壁的声音',
  task: '耳朵贴墙上，\n隔壁在干啥？',
  refusals: ['嘘！被发现了！', '墙太厚，没听清！', '隔壁也在听你！'],
  tip: '听声音，连出隔壁在干什么 1.叮咚—按门铃 2.滋啦—炒菜',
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
