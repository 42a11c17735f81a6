import { type Cast, type Does, is, thing } from '../cast';
import type { WheelData } from '../types';

const bed = thing('bed', -50, 230);
/** Sits up in bed. */
const inBed = (does: Does, more: Partial<Cast> = {}) => [
  is('man', does, -92, { y: 26, size: 150, ...more }),
  bed,
];

export const table: WheelData = {
  places: { normal: 81, rmhj: 33 },
  page: 'blue',
  title: '第三格羊说什么，他马上睡着？',
  levelTitle: '数羊',
  tip: '白天什么时候最犯困？',
  winText: '羊也睡着了，一共一万只',
  wants: '怎么说，他马上睡着？',
  asks: 'man',
  panels: [
    {
      place: 'night-room',
      up: 64,
      who: inBed('idle', { mood: 'sad' }),
      says: [-80, '睡不着……'],
    },
    {
      place: 'milky-way',
      who: [
        thing('wood-fence', 0, 120),
        is('ewe', 'hop', -110, { size: 90 }),
        is('ewe', 'fly', 0, { size: 90, y: 62 }),
        is('ewe', 'hop', 112, { size: 90 }),
      ],
      says: [0, '九千九百九十九……'],
    },
    {
      place: 'night-room',
      up: 64,
      who: [
        ...inBed('idle', { mood: 'dizzy', size: 130, y: 16 }),
        is('ewe', 'talk', 108, { left: true, size: 120 }),
      ],
    },
  ],
  speaker: 104,
  blank: '___________!',
  wheels: [
    '老板 现在 半夜 明天 羊妈妈',
    '偷偷 轮到你 不许 开始 害怕 请你 梦见 轮流 不用 只想 忘了 没空',
    '剪羊毛 吃火锅 加班 跳过去 上数学课 讲鬼故事 数你 放鞭炮 睡觉 交房租 唱歌 开会 考试 打麻将 刷牙',
  ],
  sentences: [
    ['现在|半夜|羊妈妈 开始|请你|轮流|偷偷|轮到你|只想 吃火锅', 1, '等我拿筷子！'],
    ['* 请你|偷偷|开始|轮流|轮到你 吃火锅', 1, '真的假的？！'],
    ['* 不用 加班|考试|开会|上数学课|交房租', 1, '太好了！出去玩！'],
    ['* 开始|请你|轮流|偷偷|轮到你 打麻将', 1, '三缺一？来了！'],
    ['* 轮到你|请你|开始|轮流 跳过去', 3, '我是人，不是羊！'],
    ['* 轮到你|请你|开始|轮流 剪羊毛', 3, '我哪有羊毛？'],
    ['* 开始|轮流|轮到你|请你|偷偷|只想 数你', 3, '你们也失眠？'],
    ['* 轮流|轮到你|请你 唱歌', 3, '咩得我头疼！'],
    ['* 开始|偷偷|只想 唱歌', 3, '跑调了，咩！'],
    ['* 开始|轮流|轮到你|请你|偷偷 放鞭炮', 3, '邻居也醒了！'],
    ['* 轮到你|开始|请你|轮流|忘了 交房租', 2, '更睡不着了！'],
    ['* 开始|轮到你|请你|轮流 考试', 2, '我还没复习！'],
    ['* 请你|轮到你|开始|轮流 加班', 2, '救命啊！'],
    ['* 开始|轮到你|请你|偷偷 讲鬼故事', 2, '我不敢关灯了！'],
    ['* 轮流 讲鬼故事', 2, '别说了别说了！'],
    ['现在|半夜|老板|明天 请你|轮到你|开始|只想|轮流 睡觉', 0, '我也想啊！'],
    ['羊妈妈 请你|轮到你|开始|只想|轮流 睡觉', 0, '妈，我尽力了！'],
    ['现在开始上数学课', 4],
    ['现在开始开会', 4, '呼……同意……'],
    ['现在|半夜|老板|羊妈妈 开始|请你|轮到你|轮流|偷偷|只想 上数学课', 4],
    ['现在|半夜|老板|羊妈妈 开始|请你|轮到你|轮流|偷偷|只想 开会', 4, '呼……同意……'],
    ['现在|半夜|老板|羊妈妈 不许 睡觉', 4, '不许？呼……'],
    ['明天 * 开会|上数学课', 0, '我现在就想睡！'],
    ['* 忘了|没空|害怕|不许|不用 睡觉', 0, '说的就是我！'],
    ['* 梦见 *', 0, '先得睡着呀！'],
    ['* 开始|请你|轮到你|忘了 刷牙', 3, '越刷越清醒！'],
  ],
  right: [17, 18],
  other: 5,
  replies: [
    { place: 'night-room', up: 64, who: inBed('cry'), says: [-80, '', 'man'] },
    { place: 'night-room', up: 64, who: [bed, is('man', 'cheer', 40)], says: [40, '', 'man'] },
    {
      place: 'night-room',
      up: 64,
      who: inBed('tremble', { mood: 'cry' }),
      says: [-80, '', 'man'],
    },
    {
      place: 'night-room',
      up: 64,
      who: [...inBed('refuse', { mood: 'angry' }), is('ewe', 'dance', 112, { size: 110 })],
      says: [-80, '', 'man'],
    },
    {
      place: 'night-room',
      up: 64,
      who: [
        ...inBed('sleep', { x: -66, turn: 20 }),
        is('ewe', 'sleep', 118, { left: true, size: 96 }),
      ],
      says: [-90, '呼……呼……', 'man'],
    },
    { place: 'night-room', up: 64, who: inBed('idle', { mood: 'sad' }), says: [-80, '......'] },
  ],
};
