/*
 * Lets the player find a noun for each measure word, where some words fit more than one.
 */
import type { LinkData } from '../types';

/**
 * Keys of `alsoFits` are left and right joined, as 一只 and 狗. Linking those two ends in a dead end:
 * 一条 then needs 鱼, the only partner of 一尾. The listed pairs are the one full solution.
 */
export const table: LinkData = {
  places: {},
  look: 'matchmaker',
  place: 'old-lane',
  host: ['grandma', 'grandma'],
  kind: 'sayings',
  rules: {
    relinks: true,
    // There is nothing to hear, and a tap must not cost time.
    taps: 'play',
    drag: {
      pulled: 'mainSound/clickWord',
      over: 'mainSound/clickWord',
      again: 0.4,
      home: 'mainSound/clickWord',
    },
  },
  title: '一只、一条、一匹，谁也别落单',
  levelTitle: '量词找伴',
  task: '谁和谁是一家？\n一个也别落单！',
  cheers: ['这么说，顺口！', '嗯，说得通！', '数得明白！', '好听！'],
  refusals: ['没人这么说！', '舌头打结啦！'],
  tip: '先找只有一种说法的',
  winText: '个个有伴，一个没落单！',
  flies: ['cat', 'dog', 'pig', 'horse', 'fish', 'chair'],
  pairs: [
    ['一只', '猫'],
    ['一条', '狗'],
    ['一尾', '鱼'],
    ['一头', '猪'],
    ['一匹', '马'],
    ['一张', '桌子'],
    ['一把', '椅子'],
  ],
  alsoFits: {
    一只狗: '狗摇摇尾巴！',
    一只猪: '哼哼，也行！',
    一条鱼: '鱼吐了个泡泡！',
    一张椅子: '椅子站稳了！',
  },
};
