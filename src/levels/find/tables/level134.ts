// The beast of the old year fears red, and with each red thing it gets smaller.
import { idle, point, refuse } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Eight things carry `find`, yet no text here gives the number: the title asks for all red things,
 * so an answer can be added without rewording it. The hint sends players to the shadows below,
 * which ties it to `hasShadows`. Several answers depend on a neighbour and have to move with it:
 * the crackers at x -396 hang between corn strings at -440 and -354 on the same y, the briefs lie
 * over `winter-washing`, and the haws stick in `snowy-fence`. The aunt, the sweet potato and the
 * ox joke about red but have no `find`, so they are decoys.
 */
export const table: SpotTable = {
  places: { normal: 31 },
  title: '年兽怕红！按住所有红东西',
  levelTitle: '年兽来了',
  hint: '照着下面的影子找：墙上、绳上、树上、雪里',
  view: 'label134',
  winLine: '爷爷：年兽？这是年猫吧！',
  winText: '红红火火过大年！',
  backdrop: 'snow-village',
  colour: '#4a68a8',
  drags: { least: 0.9, movesSmall: true },
  hasPlaces: true,
  hasShadows: true,
  begins: 'grandpa: 年兽怕红，快找红的！',
  others: ['grandpa: 这个不够红！', 'grandpa: 它还不怕！'],
  things: [
    // Behind the village
    ['new-year-beast', 270, -40, 310, { shrinks: true, says: 'demon: 我谁都不怕！除了……' }],
    ['nest-with-scarf', 20, 160, 112, { find: '鸟窝里的 围巾', says: 'tiny: 这是我的被子！' }],
    // Along the house
    ['corn-string', -440, -16, 50],
    ['corn-string', -354, -16, 50],
    ['cracker-string', -396, -16, 46, { find: '墙上的 鞭炮', says: 'hero: 噼里啪啦！' }],
    ['couplet-left', -226, -16, 46, { find: '门边的 春联', says: 'grandma: 贴正了没有？' }],
    // In the middle
    ['winter-washing', -290, -260, 330],
    ['red-briefs', -292, -202, 84, { find: '绳上的 裤衩', says: 'man: 本命年，必须穿！' }],
    [
      'snowman-with-pepper',
      400,
      -300,
      160,
      { find: '雪人的 辣椒', says: 'tiny: 阿……阿嚏！好辣！' },
    ],
    ['grandpa', -40, -380, 270, { reacts: point(), says: 'grandpa: 年兽怕红，快找红的！' }],
    ['aunt', 200, -370, 260, { reacts: refuse(), says: 'woman: 我叫小红，不算！' }],
    // Nearest
    ['envelope-in-boots', -420, -440, 116, { find: '靴子里的 红包', says: 'man: 我的私房钱！' }],
    ['roasted-sweet-potato', -250, -430, 70, { says: 'tiny: 我叫红薯，皮是紫的！' }],
    ['snowy-fence', -300, -618, 330],
    ['haws-in-fence', -262, -600, 76, { find: '篱笆里的 糖葫芦', says: 'girl: 谁舔了一口？' }],
    ['baby', 20, -610, 250, { does: idle(), says: 'girl: 大猫猫！抱抱！' }],
    ['lantern-in-snow', 190, -600, 140, { find: '雪堆里的 灯笼', says: 'grandma: 找了它一年！' }],
    ['ox', 396, -606, 190, { says: 'man: 红的？别拿给我看！' }],
    // What only tall screens show
    ['firewood', -330, -800, 200],
    ['cabbage-pile', 60, -800, 230],
    ['snowman-without-snow', 360, -810, 150],
  ],
};
