import type { LinkData } from '../types';

export const table: LinkData = {
  places: {},
  look: 'matchmaker',
  place: 'old-lane',
  host: ['grandma', 'grandma'],
  rules: { relinks: true },
  title: '一只、一条、一匹，谁也别落单',
  levelTitle: '量词找伴',
  task: '连错了不要紧，\n拉到别处就行！',
  cheers: ['这么说，顺口！', '嗯，说得通！', '数得明白！', '好听！'],
  refusals: ['没人这么说！', '舌头打结啦！', '念一遍听听？'],
  nearly: {
    一匹狗: '它吃再多也不是马！',
    一头猫: '那得多大一只！',
    一把桌子: '你拿得起来？',
    一条马: '马：我不是鱼！',
  },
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
  alsoFits: ['一只狗', '一只猪', '一条鱼', '一张椅子'],
};
