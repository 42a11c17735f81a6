// New Year's Eve: the whole family helps, and so everything goes wrong at once.
import { clap, feeling, holding, idle, laugh, startle, wave } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Ten troubles carry `find`, and the hint accounts for them: four by the stove, three on the
 * table, the fridge, and two small ones, the floury boy and the cat. 4 + 3 + 1 + 2 has to stay
 * ten, the number in `title` and `begins`. The fish, the dumplings and the soup lie on
 * `round-table`, at y -466 to -500 over its -610, so they move as a group. `places.normal` is a
 * list of two numbers here, where the other tables have one. The cupboard is no answer: its
 * `trick` opens it once to show a mouse.
 */
export const table: SpotTable = {
  places: { normal: [20, 58], rmhj: 8 },
  title: '按住厨房里的十个麻烦',
  levelTitle: '年夜饭大乱',
  hint: '灶台边四个，桌上三个，别忘了冰箱和小家伙们',
  winLine: '奶奶：开饭！少一道鱼，多一屋笑！',
  hero: 'grandma',
  winText: '年夜饭保住了！',
  backdrop: 'new-year-kitchen',
  colour: '#a83a36',
  begins: 'grandma: 十个麻烦，快帮帮忙！',
  others: ['grandma: 这个好好的！', 'grandma: 它可没捣乱！', 'grandma: 先救要紧的！'],
  things: [
    // On the wall and along it
    ['lucky-sign', -410, 190, 100, { says: 'girl: 福到啦！' }],
    ['cupboard', 295, 206, 118, { trick: 'cupboard' }],
    ['lantern-row', 300, 300, 300],
    ['penguin-in-fridge', -392, -120, 210, { find: '冰箱 没关门', says: 'tiny: 这儿真凉快！' }],
    ['crackers-over-stove', -236, 30, 66, { find: '灶台边 挂鞭炮', says: 'hero: 图个热闹嘛！' }],
    ['wok-on-fire', -56, 34, 150, { find: '灶上 锅着火', says: 'man: 大火才香！', sound: 'fire' }],
    ['loose-cooker', 96, 34, 120, { find: '电饭锅 没插电', says: 'robot: 我在等电呢……' }],
    [
      'sink-overflows',
      280,
      -112,
      190,
      { find: '水池 漫水了', says: 'tiny: 发大水啦！', sound: 'splash' },
    ],
    ['rice-sack', 440, -130, 100],
    // In the middle
    [
      'cook',
      -96,
      -260,
      250,
      { does: holding('cooking', idle()), reacts: startle(), says: 'man: 我炒菜，谁救火？' },
    ],
    ['floury-boy', 380, -400, 150, { find: '弟弟 撒面粉', says: 'boy: 看，我是雪人！' }],
    ['grandma', 70, -400, 270, { reacts: clap(), says: 'grandma: 今年真热闹！' }],
    [
      'aunt',
      220,
      -380,
      270,
      { does: feeling('laugh', idle()), reacts: laugh(), says: 'woman: 甜汤马上就好！' },
    ],
    [
      'girl',
      -300,
      -400,
      250,
      { does: holding('chopsticks', idle()), reacts: wave(), says: 'girl: 我只负责吃！' },
    ],
    ['baby', -176, -440, 250, { reacts: clap(), says: 'tiny: 饺子，饺子！' }],
    // At the table
    ['round-table', 60, -610, 460],
    ['leaping-fish', -96, -466, 130, { find: '桌上 鱼跑了', says: 'tiny: 年年有余，我先走！' }],
    [
      'ringing-dumplings',
      60,
      -500,
      170,
      { find: '饺子里 包手机', says: 'hero: 喂？我在饺子里！', sound: 'phone' },
    ],
    ['salt-in-soup', 214, -486, 138, { find: '甜汤 放了盐', says: 'woman: 糖和盐长得真像！' }],
    ['cat-with-leg', -330, -610, 130, { find: '小猫 偷吃', says: 'cat: 我替你尝咸淡！' }],
    ['service-dog', -450, -580, 110, { does: idle(), says: 'dog: 我只是望风的！' }],
    ['cabbage-pile', 400, -620, 150],
    // What only tall screens show
    ['soda-crate', -330, -800, 170],
    ['stool', -20, -800, 110],
    ['watermelon', 330, -790, 130],
  ],
};
