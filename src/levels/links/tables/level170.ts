/*
 * Provides a round that matches measure words with the things they count, the left being plain
 * text and the right an icon with its name.
 */
import { icon } from '../sides';
import type { LinkData } from '../types';

/**
 * Remarks don't comment on their own row: '一头' with the cow says '捡到一个鸡蛋！'. Read downwards they
 * form one tale, from an egg to an aeroplane and back to broken eggs, so moving a row breaks the
 * story.
 */
export const table: LinkData = {
  places: { fklyl: 27 },
  look: 'market',
  place: 'farmyard',
  host: ['farmer', 'man'],
  kind: 'words',
  rules: { praise: 'inTurn' },
  title: '一个，一只，还是一头',
  levelTitle: '量词找朋友',
  task: '一什么牛？\n连对我就发财！',
  refusals: ['鸡都听笑了！', '牛都不答应！', '一什么来着？'],
  winText: '鸡蛋碎了，量词全会了！',
  loseText: '一片漆黑，一个人',
  flies: ['egg', 'cooking', 'hatching-chick'],
  pairs: [
    ['一头', icon('cow', '牛'), '捡到一个鸡蛋！', 'egg'],
    ['一匹', icon('horse', '马'), '孵出一只小鸡！', 'hatching-chick'],
    ['一朵', icon('sunflower', '花'), '养成一群鸡！', 'chicken'],
    ['一把', icon('umbrella', '伞'), '换来一头猪！', 'pig'],
    ['一封', icon('envelope', '信'), '又换一匹马！', 'horse'],
    ['一盏', icon('red-paper-lantern', '灯'), '盖起一栋楼！', 'house'],
    ['一顶', icon('top-hat', '帽子'), '买了一架飞机！', 'airplane'],
    ['一架', icon('airplane', '飞机'), '脚下一滑……', 'banana'],
    ['一肚子', icon('smiling-face-with-horns', '坏主意'), '啪！一地鸡蛋！', 'cooking'],
  ],
};
