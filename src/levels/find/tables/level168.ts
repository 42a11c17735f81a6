// Lights out in the forest kindergarten. Sixteen animals have a reason to stay up.
import { holding, idle, refuse } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Sixteen things carry `find`, and `title` and `winText` both spell that number out. The hint
 * splits it up as well: four in the trees, two in the greenery, the rest on the ground and by the
 * water, so moving an animal from one section to another can make the hint false. The pig, the
 * bear and the cricket are animals too, but they already snore and have no `find`; giving them one
 * would break the count. The cricket's `zzz` is a thing of its own, 26 to the right of it and 58
 * above, and has to be moved along with it.
 */
export const table: SpotTable = {
  places: { normal: 22 },
  title: '按住十六只不肯睡觉的动物',
  levelTitle: '森林幼儿园',
  hint: '树上四只，草丛里两只，其余的在地上和水边',
  winLine: '老师：都睡啦？那我玩会儿手机！',
  winText: '十六只，全都睡着了！',
  backdrop: 'bedtime-forest',
  colour: '#28505a',
  drags: { least: 0.9, cheers: true },
  becomes: 'asleep',
  isWordless: true,
  begins: 'woman: 熄灯啦！谁还没睡？',
  others: ['woman: 嘘，这个睡着了！', 'woman: 还有谁睁着眼？'],
  things: [
    // In the trees
    ['owl-at-home', -330, 60, 112, { find: '猫头鹰', says: 'grandpa: 我上夜班的！' }],
    ['sloth', -160, 84, 112, { find: '树懒', says: 'man: 我……正在……去……' }],
    [
      'bat-upside-down',
      164,
      66,
      116,
      { find: '蝙蝠', says: 'tiny: 早上好，我刚起床！', sways: [0, 0, 7, 3] },
    ],
    ['monkey', 440, 60, 104, { find: '猴子', says: 'boy: 再玩五分钟嘛！' }],
    // At the edge of the clearing
    ['deer-as-twigs', -70, -100, 142, { find: '小鹿', says: 'girl: 我是树枝，你看错了！' }],
    ['forest-sign', 176, -130, 150],
    ['chipmunk', 340, -140, 100, { find: '松鼠', says: 'tiny: 我忘了床在哪儿！' }],
    ['fox-in-bush', -440, -220, 118, { find: '狐狸', says: 'woman: 我数羊，越数越饿！' }],
    ['panda-in-bamboo', 422, -330, 155, { find: '熊猫', says: 'pig: 黑眼圈是天生的！' }],
    // In the middle
    ['pig-in-bed', -270, -250, 150, { says: 'pig: 呼……我最乖……', sound: 'snore' }],
    ['bear-in-bed', -130, -290, 150, { says: 'man: 春天再叫我……', sound: 'snore' }],
    [
      'teacher',
      76,
      -350,
      250,
      {
        does: holding('flashlight', idle()),
        reacts: refuse(),
        says: 'woman: 熄灯啦！谁还没睡？',
      },
    ],
    ['rabbit-with-toothbrush', 250, -300, 100, { find: '兔子', says: 'girl: 牙太大，还没刷完！' }],
    // Nearest
    ['skunk', -430, -430, 108, { find: '臭鼬', says: 'boy: 谁敢跟我睡一屋？' }],
    ['hedgehog-as-chestnut', -238, -440, 168, { find: '刺猬', says: 'tiny: 我是栗子，别捡！' }],
    ['snake-with-blanket', -70, -460, 116, { find: '蛇', says: 'woman: 被子太短啦！' }],
    ['frog-sings', 300, -490, 116, { find: '青蛙', says: 'hero: 唱完这首就睡！' }],
    ['caterpillar-with-shoes', -380, -600, 130, { find: '毛毛虫', says: 'girl: 鞋还没脱完呢！' }],
    ['snail-with-luggage', -180, -612, 126, { find: '蜗牛', says: 'grandma: 我还在回家路上！' }],
    ['turtle-as-rock', 50, -606, 140, { find: '乌龟', says: 'grandpa: 我是石头，不用睡！' }],
    ['cricket', 430, -606, 66, { says: 'tiny: 呼……唱累了……', sound: 'snore' }],
    ['zzz', 456, -548, 44],
    // What only tall screens show
    ['bush', -330, -800, 200],
    ['brown-mushroom', 40, -790, 110],
    ['bush', 350, -800, 220],
  ],
};
