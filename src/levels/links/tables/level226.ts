/*
 * Lists seven noises from next door, to be linked with what the neighbour is doing.
 */
import { call } from '../sides';
import type { LinkData } from '../types';

/**
 * `tip` replaces the list that `tipsOf` would make. It repeats the first two pairs by hand, so it
 * has to change along with them. `pairClips` names the same folder as `leftClips`.
 */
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
    [call('叮咚！', 'doorbell'), '按门铃', '来啦来啦！', 'bell'],
    [call('滋啦——', 'sizzle'), '炒菜', '加点辣椒！', 'cooking'],
    [call('咚！咚！', 'hammer'), '敲钉子', '小心手指！', 'hammer'],
    [call('吸溜！', 'slurp'), '吃面条', '给我留一口！', 'steaming-bowl'],
    [call('哒哒哒哒', 'typing'), '打字', '又在加班呀！', 'keyboard'],
    [call('呼——噜——', 'snore'), '睡大觉', '墙都在抖！', 'sleeping-face'],
    [call('噗！', 'toot'), '不是我', '那是谁？', 'dashing-away'],
  ],
};
