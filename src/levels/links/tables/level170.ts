import { icon } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 27 },
  look: 'market',
  place: 'farmyard',
  host: ['farmer', 'man'],
  rules: { seconds: 45, praise: 'inTurn' },
  title: '一个，一只，还是一头',
  levelTitle: '量词找朋友',
  task: '一什么牛？\n一什么马？',
  refusals: ['鸡都听笑了！', '换个说法试试！', '一什么来着？'],
  nearly: {
    一头马: '马：一匹！一匹！',
    一匹牛: '牛：我又不是布！',
    一把帽子: '当扇子扇呀？',
    一顶伞: '伞有把，用一把！',
    一把花: '数一朵，别薅一把！',
    一肚子牛: '整头都吃下去啦？',
    一头帽子: '一头只戴一顶！',
    一封帽子: '帽子寄给谁？',
    一架马: '马没长翅膀！',
    一肚子花: '花生吃多了吧？',
  },
  winText: '鸡蛋碎了，量词全会了！',
  loseText: '一片漆黑，一个人',
  pairs: [
    ['一头', icon('cow', '牛'), '捡到一个鸡蛋！'],
    ['一匹', icon('horse', '马'), '孵出一只小鸡！'],
    ['一朵', icon('sunflower', '花'), '养成一群鸡！'],
    ['一把', icon('umbrella', '伞'), '换来一头猪！'],
    ['一封', icon('envelope', '信'), '又换一匹马！'],
    ['一盏', icon('red-paper-lantern', '灯'), '盖起一栋楼！'],
    ['一顶', icon('top-hat', '帽子'), '买了一架飞机！'],
    ['一架', icon('airplane', '飞机'), '脚下一滑……'],
    ['一肚子', icon('smiling-face-with-horns', '坏主意'), '啪！一地鸡蛋！'],
  ],
};
