// The train leaves in ninety seconds, and everybody has lost something.
import { cry, hop, idle, refuse, shout, startle, think, tremble, wave } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Eight lost things carry `find`, and eight people each miss one: the aunt her ticket, the man his
 * glasses, the strongman his hat, the boy a shoe, the student her suitcase, the grandmother her
 * umbrella, the grandfather his teeth and the girl her bear. No field links owner and thing, so
 * the pairs live in the `says` lines alone; replacing an answer means rewriting its owner's line,
 * and the eight in `title` and `winText` if the number changes. The bear sits on the bench and the
 * teeth in the tea stall's cup, so each shares an x with its support.
 */
export const table: SpotTable = {
  places: { normal: 68, rmhj: 18 },
  title: '开车前按住丢了的八样东西',
  levelTitle: '火车快开了',
  hint: '问问站台上的人丢了什么，车顶和长椅也看看',
  winLine: '爷爷：牙找到了，我要吃三碗面！',
  hero: 'grandpa',
  winText: '八样都找到，开车啦！',
  backdrop: 'green-train',
  colour: '#2f6f58',
  seconds: 90,
  begins: 'man: 车快开了，谁丢东西了？',
  others: ['man: 这个没人丢！', 'man: 快点，要开车了！'],
  things: [
    // Over the train
    ['hat-on-clock', 60, 248, 104, { find: '大钟上的 帽子', says: 'tiny: 我在这儿加班呢！' }],
    ['luggage', -300, 118, 92, { find: '车顶上的 箱子', says: 'tiny: 我买的是站票！' }],
    ['shoe-in-nest', 330, 118, 120, { find: '鸟窝里的 鞋', says: 'tiny: 这床真软和！' }],
    // Along the train
    ['aunt', -424, -262, 226, { does: think(), says: 'woman: 我的车票呢？' }],
    ['man', -296, -272, 230, { reacts: refuse(), says: 'hero: 眼镜呢？你是谁？' }],
    ['strongman', -164, -262, 230, { does: tremble(2), says: 'hero: 头好冷，帽子呢？' }],
    ['policeman', -20, -272, 240, { reacts: shout(), says: 'man: 车快开了，快找！' }],
    ['boy', 116, -262, 226, { does: hop(), says: 'boy: 我少了一只鞋！' }],
    ['student', 246, -272, 226, { reacts: wave(), says: 'girl: 我的箱子自己走了！' }],
    ['grandma', 396, -264, 222, { reacts: startle(), says: 'grandma: 我的伞放哪儿了？' }],
    // In the middle
    ['bench', -100, -436, 250],
    ['bear-who-reads', -100, -396, 116, { find: '长椅上的 小熊', says: 'tiny: 别吵，我在看报！' }],
    ['umbrella-in-flowers', 330, -470, 190, { find: '花坛里的 雨伞', says: 'tiny: 我快开花了！' }],
    // Nearest
    ['grandpa', -400, -612, 236, { does: idle(), says: 'grandpa: 我的呀……牙！' }],
    ['tea-stall', -220, -616, 170],
    ['teeth-in-tea', -220, -530, 84, { find: '茶杯里的 假牙', says: 'tiny: 咔咔，水温正好！' }],
    ['girl', 0, -612, 226, { does: cry(), says: 'girl: 我的小熊不见了！' }],
    [
      'pigeon-with-glasses',
      130,
      -490,
      116,
      { find: '鸽子戴的 眼镜', says: 'tiny: 原来你们长这样！' },
    ],
    ['dog-with-ticket', 380, -620, 124, { find: '小狗叼的 车票', says: 'dog: 我也想回家过年！' }],
    // What only tall screens show
    ['potted-plant', -340, -800, 120],
    ['wastebasket', 20, -810, 110],
    ['potted-plant', 340, -800, 120],
  ],
};
