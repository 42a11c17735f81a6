// Market day, and ten old sayings have come in person.
import { clap, holding, idle, laugh, motion, nod } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/** Both hands on his ears. */
const deaf = motion(1.6, {
  face: { picture: ['sly', 'laugh', 'sly'] },
  handL: { x: [8], y: [106, 102, 106] },
  handR: { x: [-8], y: [106, 102, 106] },
});

/**
 * Ten sayings carry `find`, and the number stands in `title`, `begins`, `winLine` and `winText`.
 * Here `find` is the bare saying without a space, and the servant's `means` repeats 画蛇添足 whole,
 * since he drew the snake beside him; change one and the other must follow. The thief's motion is
 * built in layers: `deaf` keeps both hands at his ears, `holding` puts the bell into it, and the
 * outer spread adds `loop`. His `strip` shows the bell, as the man alone would not tell the
 * saying. The ordinary dog among the stalls is no part of 鸡犬升天 and has no `find`.
 */
export const table: SpotTable = {
  places: { normal: 27, rmhj: 5 },
  title: '按住集市里的十个成语',
  levelTitle: '成语赶大集',
  hint: '天上两个，井里一个，画上两个，动物身边找一找',
  winLine: '说书人：十个成语，够我讲一年！',
  hero: 'wiseman',
  winText: '十个成语，全到齐了！',
  backdrop: 'old-market',
  colour: '#a8683c',
  begins: 'grandpa: 十个成语来赶集啦！',
  others: ['grandpa: 这个不是成语！', 'grandpa: 想想书上怎么说！', 'grandpa: 它只是来买菜的！'],
  things: [
    // In the air
    ['two-eagles', -130, 210, 190, { find: '一箭双雕', says: 'tiny: 别挤，我先中的！' }],
    ['dog-and-hen-rise', 250, 196, 176, { find: '鸡犬升天', says: 'dog: 汪！上面风好大！' }],
    // Along the houses
    ['painted-cake', -380, -196, 220, { find: '画饼充饥', says: 'girl: 越看越饿！' }],
    [
      'thief',
      -180,
      -200,
      214,
      {
        find: '掩耳盗铃',
        strip: 'bell',
        does: { ...holding('bell', deaf), loop: true },
        says: 'man: 我听不见，就没人听见！',
        sound: 'bell',
      },
    ],
    ['wiseman', 0, -180, 216, { does: idle(), reacts: nod(), says: 'grandpa: 成语都有故事！' }],
    ['fruit-stall', 190, -170, 150, { says: 'woman: 苹果香蕉，刚摘的！' }],
    ['lady', 330, -196, 210, { reacts: laugh(), says: 'woman: 今天真热闹！' }],
    // In the middle
    ['zither-for-ox', -320, -424, 270, { find: '对牛弹琴', says: 'pig: 哞……能换首歌吗？' }],
    ['rider-on-tiger', -20, -420, 220, { find: '骑虎难下', says: 'man: 它不停，我咋下？' }],
    ['snake-with-feet', 196, -410, 160, { find: '画蛇添足', says: 'tiny: 鞋买大了！' }],
    [
      'servant',
      350,
      -410,
      210,
      { means: '画蛇添足', does: idle(), reacts: clap(), says: 'boy: 我画的，像不像？' },
    ],
    // Nearest
    [
      'frog-in-well',
      -400,
      -616,
      150,
      { find: '井底之蛙', says: 'tiny: 天就这么大！', sound: 'croak' },
    ],
    ['crane-among-hens', -176, -618, 220, { find: '鹤立鸡群', says: 'tiny: 我只是路过！' }],
    ['waits-for-rabbit', 116, -616, 250, { find: '守株待兔', says: 'tiny: 他等他的，我先走！' }],
    ['dog', -150, -440, 80, { does: idle(), says: 'dog: 有骨头卖吗？' }],
    ['melon-cart', 390, -620, 180],
    // What only tall screens show
    ['clay-jar', -360, -800, 120],
    ['basket', -40, -800, 130],
    ['clay-jar', 330, -810, 140],
  ],
};
