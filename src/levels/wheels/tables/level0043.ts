/*
 * Holds the table of a level in which a pig must talk a tiger out of eating it. Wheels of 9, 14
 * and 14 words offer the sentences, and 20 are listed, each with its own words for one of six
 * reply pictures. The three solutions differ only in how long the pig has gone unwashed and share
 * one picture.
 */
import { is, thing } from '../cast';
import type { WheelData } from '../types';

/**
 * The offsets keep both flies over whoever stands at x, so pass the same x as for the pig: 110
 * puts them at 60 and 148.
 */
const flies = (x: number) => [
  thing('fly', x - 50, 36, { y: 92 }),
  thing('fly', x + 38, 34, { y: 108, turn: 40 }),
];
const pig = (x: number) => [is('pig', 'tremble', x, { left: true, size: 106 }), ...flies(x)];
const pot = thing('pot-of-food', 0, 84);

/**
 * The wheels open on 我刚刚洗过澡了, a listed wrong sentence, which is allowed because only a solution
 * may not stand there. 你 also begins 你妈妈, so turnsFor first tries 你, finds no second word for the
 * rest and goes on to 你妈妈. 三天 is on the second wheel twice: both places say the same sentence, and
 * turnsFor gives the first, 2. The fallback takes reply 0 with its place and voice but puts dots
 * in its speech.
 */
export const table: WheelData = {
  places: { normal: 87, rmhj: 39 },
  page: 'yellow',
  title: '第三格小猪说什么，老虎不吃它？',
  levelTitle: '虎口脱猪',
  tip: '苍蝇为什么围着小猪？',
  winText: '不爱洗澡，救了一命！今晚还是洗洗吧',
  wants: '怎么说才不下锅？',
  asks: 'tiny',
  panels: [
    {
      place: 'bamboo-forest',
      who: [
        is('tiger', 'run', -84, { size: 140 }),
        is('pig', 'run', 104, { size: 100 }),
        ...flies(104),
      ],
      says: [-84, '站住，红烧肉！'],
    },
    {
      place: 'bamboo-forest',
      who: [is('tiger', 'laugh', -100, { size: 140 }), pot, ...pig(116)],
      says: [-90, '我最爱干净！'],
    },
    { place: 'bamboo-forest', who: [is('tiger', 'idle', -100, { size: 130 }), pot, ...pig(110)] },
  ],
  speaker: 110,
  blank: '___________!',
  wheels: [
    '我 猎人 你 兔子 你妈妈 锅 老虎 我妈妈 月亮',
    '刚刚 天天 三天 正在 马上 三年 昨天 明天 一起 三个月 偷偷 三天 半夜 终于',
    '洗过澡了 减肥 喊你回家 没吃饭了 来抓你 睡觉 没洗澡了 烧开了 打呼噜 写作业 过生日 数星星 唱歌 很好吃',
  ],
  sentences: [
    ['我刚刚洗过澡了', 0, '省得我洗了！'],
    ['我天天减肥', 0, '瘦肉，更好！'],
    ['我三天没吃饭了', 2, '我也是！开饭！'],
    ['我三个月没吃饭了', 2, '你这么圆？'],
    ['你三天没洗澡了', 4, '你怎么知道？'],
    ['你三天没吃饭了', 2, '所以吃你！'],
    ['我三天没洗澡了', 5, '呕……三天？！'],
    ['我三个月没洗澡了', 5, '三个月？！救命！'],
    ['我三年没洗澡了', 5, '我改吃素了……'],
    ['你妈妈正在喊你回家', 1, '妈！菜买好啦！'],
    ['你妈妈刚刚喊你回家', 1, '正好带个菜！'],
    ['猎人马上来抓你', 1, '快！打包带走！'],
    ['猎人正在睡觉', 0, '那我慢慢吃！'],
    ['我妈妈正在喊你回家', 0, '她请我吃饭？'],
    ['我妈妈三天没洗澡了', 2, '那我只吃你！'],
    ['老虎天天减肥', 3, '别提了，没用！'],
    ['老虎三天没吃饭了', 3, '还是你懂我！'],
    ['锅刚刚烧开了', 0, '谢谢提醒！'],
    ['兔子刚刚洗过澡了', 0, '那再加一只！'],
    ['月亮正在睡觉', 4, '嘘，小点声！'],
  ],
  right: [6, 7, 8],
  other: [0, '......'],
  replies: [
    {
      place: 'bamboo-forest',
      who: [is('tiger', 'laugh', -80, { size: 150 }), ...pig(96)],
      says: [-70, '', 'demon'],
    },
    {
      place: 'bamboo-forest',
      who: [...pig(-90), is('tiger', 'run', 60, { size: 150 })],
      says: [70, '', 'demon'],
    },
    {
      place: 'bamboo-forest',
      who: [
        is('tiger', 'stamp', -80, { size: 150 }),
        thing('fork-and-knife', 14, 60, { y: 30 }),
        ...pig(104),
      ],
      says: [-70, '', 'demon'],
    },
    {
      place: 'bamboo-forest',
      who: [is('tiger', 'cry', 0, { size: 150 })],
      says: [10, '', 'demon'],
    },
    {
      place: 'bamboo-forest',
      who: [is('tiger', 'startle', 0, { size: 150 })],
      says: [10, '', 'demon'],
    },
    {
      place: 'bamboo-forest',
      who: [
        is('tiger', 'tremble', -84, { size: 150, look: 'dizzy' }),
        is('pig', 'dance', 90, { size: 110 }),
        ...flies(90),
      ],
      says: [-80, '', 'demon'],
    },
  ],
};
