import { icon } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 27 },
  look: 'market',
  place: 'farmyard',
  host: ['farmer', 'man'],
  rules: { seconds: 45 },
  title: '一个，一只，还是一头',
  levelTitle: '量词找朋友',
  task: '一什么牛？\n一什么马？',
  winText: '一群小鸡为你鼓掌！',
  loseText: '一片漆黑，一个人',
  pairs: [
    ['一头', icon('cow', '牛'), '牛：叫我牛哥！'],
    ['一匹', icon('horse', '马'), '马上就到！'],
    ['一朵', icon('sunflower', '花'), '瓜子还没熟！'],
    ['一把', icon('umbrella', '伞'), '下雨我先走！'],
    ['一封', icon('envelope', '信'), '是情书吗？'],
    ['一盏', icon('red-paper-lantern', '灯'), '谁把灯关了？'],
    ['一顶', icon('top-hat', '帽子'), '变出兔子来！'],
    ['一架', icon('airplane', '飞机'), '往下看，我家！'],
    ['一肚子', icon('smiling-face-with-horns', '坏主意'), '嘿嘿嘿！'],
  ],
};
