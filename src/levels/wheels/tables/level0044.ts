/*
 * Holds the table of a level in which a counted sheep must find the sentence that sends a
 * sleepless man to sleep. Wheels of 5, 12 and 15 words offer the sentences, and 19 are listed over
 * five reply pictures. Most of them bring their own words for the man to say.
 */
import { type Cast, type Does, is, thing } from '../cast';
import type { WheelData } from '../types';

/**
 * The same bed serves every scene in the night room, and inBed places the man to fit it, so move
 * the two together. Values in more replace the defaults: the third panel turns y 26 and size 150
 * into 16 and 130.
 */
const bed = thing('bed', -50, 230);
/** Sits up in bed. */
const inBed = (does: Does, more: Partial<Cast> = {}) => [
  is('man', does, -92, { y: 26, size: 150, ...more }),
  bed,
];

/**
 * Both solutions show reply 4. The first, 现在开始上数学课, keeps the snoring written there; the second,
 * 现在开始开会, brings its own words. They stand at 4 and 11 on the last wheel. Simply asking the man to
 * sleep is a wrong answer and leads to reply 0, which the fallback also uses, with dots for words.
 */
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
    ['现在开始吃火锅', 1, '等我拿筷子！'],
    ['老板请你吃火锅', 1, '真的假的？！'],
    ['明天不用加班', 1, '太好了！出去玩！'],
    ['现在开始打麻将', 1, '三缺一？来了！'],
    ['现在轮到你跳过去', 3, '我是人，不是羊！'],
    ['现在轮到你剪羊毛', 3, '我哪有羊毛？'],
    ['现在开始数你', 3, '你们也失眠？'],
    ['现在轮流唱歌', 3, '咩得我头疼！'],
    ['现在开始唱歌', 3, '跑调了，咩！'],
    ['现在开始放鞭炮', 3, '邻居也醒了！'],
    ['明天轮到你交房租', 2, '更睡不着了！'],
    ['明天开始考试', 2, '我还没复习！'],
    ['老板请你加班', 2, '救命啊！'],
    ['现在开始讲鬼故事', 2, '我不敢关灯了！'],
    ['半夜轮流讲鬼故事', 2, '别说了别说了！'],
    ['现在请你睡觉', 0, '我也想啊！'],
    ['羊妈妈请你睡觉', 0, '妈，我尽力了！'],
    ['现在开始上数学课', 4],
    ['现在开始开会', 4, '呼……同意……'],
  ],
  right: [17, 18],
  other: [0, '......'],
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
  ],
};
