// They build a kennel, and whoever was hungry has packed the tool box.
import { clap, feeling, idle, motion, shout, strike, think } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/** With a still head, so that the helmet stays on it. */
const proud = motion(2, {
  face: { picture: ['laugh'] },
  handL: { x: [16, 20, 16], y: [36, 40, 36] },
  handR: { x: [-16, -20, -16], y: [36, 40, 36] },
});
/** The brush is larger than life, so that it is seen. */
const painting = motion(1.2, {
  face: { picture: ['smile'] },
  handR: { x: [30], y: [60, 110, 60] },
  held: { picture: ['toothbrush'], scaleX: [2], scaleY: [2] },
});

/**
 * Ten things carry `find`, and each of them also has `gets`, the proper tool for its place; an
 * answer added here needs both. The worker and the girl are answers because of what they hold, so
 * `strip` names the banana and the toothbrush, and each must match the picture used in the motion.
 * The strongman is no answer himself: his `means` repeats the last word of the helmet's `find`, so
 * the two words change together. The melon sits 206 above him on the same x 360, which works
 * because `proud` never moves the head. The plain hammer near the edge is a decoy.
 */
export const table: SpotTable = {
  places: { normal: 21 },
  title: '按住十样冒充工具的东西',
  levelTitle: '糊涂木匠铺',
  hint: '能吃的、会动的、刷牙的，都不是工具',
  winLine: '小狗：房子真香，能吃吗？',
  hero: 'dog',
  winText: '工具换对了，房子盖好了！',
  backdrop: 'snowy-workshop',
  colour: '#5f7f94',
  music: 'music-stroll',
  becomes: 'mended',
  begins: 'grandpa: 谁把工具拿错了？',
  others: ['grandpa: 这个没拿错！', 'grandpa: 这可是好家伙！'],
  things: [
    // On the wall
    [
      'pear-as-lamp',
      -150,
      196,
      100,
      { find: '当灯泡的 梨', gets: 'light-bulb', says: 'tiny: 我亮不亮？' },
    ],
    ['tool-board', -370, 130, 190],
    ['barrel', 244, -120, 92],
    [
      'lollipop-as-driver',
      244,
      -16,
      88,
      { find: '当螺丝刀的 棒棒糖', gets: 'screwdriver', says: 'girl: 越拧越甜！' },
    ],
    [
      'crab-as-pliers',
      -258,
      14,
      140,
      { find: '当扳手的 螃蟹', gets: 'wrench', says: 'tiny: 夹住啦，不漏水！' },
    ],
    ['iron-stove', -410, -90, 120, { says: 'grandpa: 炉子热，当心烫！', sound: 'fire' }],
    [
      'giraffe-as-ladder',
      402,
      -210,
      190,
      { find: '当梯子的 长颈鹿', gets: 'ladder', head: -36, says: 'boy: 这梯子还会眨眼！' },
    ],
    // In the middle
    ['curled-cat', -430, -214, 110, { says: 'cat: 别吵，我在监工！' }],
    ['new-kennel', 40, -250, 250],
    [
      'worker',
      -110,
      -290,
      250,
      {
        find: '当锤子的 香蕉',
        gets: 'hammer',
        strip: 'banana',
        does: { ...strike(0.8, 'banana'), loop: true },
        says: 'man: 越敲越软！',
      },
    ],
    [
      'girl',
      210,
      -290,
      250,
      {
        find: '当刷子的 牙刷',
        gets: 'paintbrush',
        strip: 'toothbrush',
        ring: [49, 108, 62],
        does: { ...painting, loop: true },
        says: 'girl: 明年就能刷完！',
      },
    ],
    [
      'grandpa',
      -280,
      -330,
      260,
      { does: feeling('sad', think()), reacts: shout(), says: 'grandpa: 我的锤子呢？' },
    ],
    // Nearest
    [
      'strongman',
      360,
      -520,
      270,
      { means: '西瓜皮', does: { ...proud, loop: true }, says: 'hero: 安全第一！' },
    ],
    [
      'melon-as-helmet',
      360,
      -314,
      124,
      { find: '当安全帽的 西瓜皮', gets: 'rescue-workers-helmet', says: 'hero: 又凉快又结实！' },
    ],
    [
      'bread-as-saw',
      -330,
      -580,
      220,
      { find: '当锯子的 面包', gets: 'carpentry-saw', says: 'man: 锯出来都是渣！' },
    ],
    ['workbench', 20, -560, 260],
    [
      'cucumber-as-ruler',
      20,
      -440,
      150,
      { find: '当尺子的 黄瓜', gets: 'straight-ruler', says: 'woman: 长三根黄瓜！' },
    ],
    ['dog', -130, -610, 120, { does: idle(), reacts: clap(), says: 'dog: 我的房子好了吗？' }],
    [
      'barrow-on-doughnut',
      230,
      -620,
      170,
      {
        find: '当轮子的 甜甜圈',
        gets: 'wheel',
        ring: [47, -25, 52],
        says: 'tiny: 别压我，掉糖了！',
      },
    ],
    ['hammer', 430, -600, 70],
    // What only tall screens show
    ['firewood', -340, -800, 210],
    ['crate', 20, -800, 150],
    ['barrel', 350, -810, 130],
  ],
};
