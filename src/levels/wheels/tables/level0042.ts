/*
 * Holds the table of a level about a broken vase, in which the boy must find the sentence that
 * turns his mother's anger elsewhere. Three wheels of 16, 14 and 14 words make 3136 sentences, and
 * 23 of them are listed. No sentence brings words of its own here, so each reply speaks the line
 * written in its picture, and sentences that share a reply also share that line.
 */
import { is, thing } from '../cast';
import type { WheelData } from '../types';

/**
 * Builds a new set of pieces around x, so that the whole heap moves together. The second panel has
 * it at 0; the third passes -22, which puts the vase at -14, the coin at -66 and the money at 22.
 */
const shards = (x: number) => [
  thing('vase', x + 8, 44, { turn: 100, y: -22 }),
  thing('coin', x - 44, 30, { y: -8 }),
  thing('money-with-wings', x + 44, 50, { y: -10 }),
];

/**
 * The numbers in right are places in sentences, while the second entry of a sentence is a place in
 * replies. 14 and 15 are the two sentences about father's 私房钱, and they lead to replies 12 and 13.
 * A sentence put in before them moves right, and a reply put in moves the numbers in sentences and
 * other. 爸爸的私房钱在里面 needs the wheels at 3, 3 and 3; the other solution needs 7 on the last wheel,
 * exactly half of its 14 words. Reply 0 belongs to the fallback alone, while reply 14 serves seven
 * sentences about homework.
 */
export const table: WheelData = {
  places: { normal: 80, rmhj: 32 },
  page: 'yellow',
  title: '第三格说什么，妈妈不骂他？',
  levelTitle: '花瓶碎了',
  tip: '花瓶里为什么有钱呢？',
  winText: '花瓶碎了，秘密也碎了！',
  wants: '怎么说才不挨骂？',
  asks: 'boy',
  panels: [
    {
      place: 'living-room',
      who: [
        is('boy', 'kick', -110),
        thing('soccer-ball', -14, 42, { y: 62 }),
        thing('vase', 92, 62, { turn: -24, y: 2 }),
      ],
      says: [92, '哐当！'],
    },
    {
      place: 'living-room',
      who: [
        ...shards(0),
        is('woman', 'stamp', -112),
        is('man', 'tremble', 126, { left: true, mood: 'cry' }),
      ],
      says: [-100, '谁打碎的？！'],
    },
    {
      place: 'living-room',
      who: [
        is('boy', 'talk', -112, { size: 140, y: -10 }),
        ...shards(-22),
        is('woman', 'think', 72, { size: 140, y: -10, left: true, mood: 'angry' }),
        is('man', 'tremble', 144, { size: 140, y: -10, left: true, mood: 'cry' }),
      ],
    },
  ],
  speaker: -100,
  blank: '______________!',
  wheels: [
    '足球 小猫 外星人 爸爸 奶奶 花瓶 我 老鼠 爷爷 作业 妈妈 小狗 大风 邻居 蚊子 月亮',
    '的肚子 的尾巴 自己 的私房钱 的胡子 偷偷 的作业 的脚 一不小心 的屁 的影子 的梦 用头 飞过来',
    '想减肥 碰倒的 踢的 在里面 吹倒的 饿了 跳下来的 掉出来了 太大了 想飞 笑倒的 写完了 不干了 咬的',
  ],
  sentences: [
    ['我自己踢的', 1],
    ['小猫的尾巴碰倒的', 2],
    ['小狗的屁吹倒的', 3],
    ['爷爷的胡子碰倒的', 4],
    ['花瓶自己跳下来的', 5],
    ['外星人偷偷踢的', 6],
    ['大风一不小心吹倒的', 7],
    ['妈妈的脚太大了', 8],
    ['老鼠的肚子饿了', 9],
    ['爸爸自己踢的', 10],
    ['爸爸偷偷踢的', 10],
    ['爸爸一不小心踢的', 10],
    ['爸爸一不小心碰倒的', 10],
    ['我的私房钱掉出来了', 11],
    ['爸爸的私房钱掉出来了', 12],
    ['爸爸的私房钱在里面', 13],
    ['我的作业在里面', 14],
    ['我的作业掉出来了', 14],
    ['我的作业写完了', 14],
    ['作业自己写完了', 14],
    ['作业自己跳下来的', 14],
    ['小狗的作业写完了', 14],
    ['小猫的作业写完了', 14],
  ],
  right: [14, 15],
  other: [0],
  replies: [
    {
      place: 'living-room',
      who: [is('woman', 'idle', -100, { mood: 'wow' })],
      says: [-90, '......'],
    },
    {
      place: 'kitchen',
      up: 50,
      who: [is('boy', 'cry', -70), thing('dirty-dishes', 70, 130)],
      says: [-60, '诚实！奖你洗碗！', 'woman'],
    },
    {
      place: 'living-room',
      who: [is('cat', 'sleep', 0, { size: 150 })],
      says: [10, '喵……我在梦游！', 'cat'],
    },
    {
      place: 'living-room',
      who: [is('dog', 'refuse', 0, { size: 150 })],
      says: [10, '汪！我憋着呢！', 'dog'],
    },
    {
      place: 'living-room',
      who: [is('grandpa', 'laugh', 0)],
      says: [10, '我哪有胡子？', 'grandpa'],
    },
    {
      place: 'living-room',
      who: [is('ghost', 'float', 70, { size: 110 }), thing('vase', -50, 54, { turn: 100, y: -20 })],
      says: [70, '我恐高！', 'ghost'],
    },
    {
      place: 'moon',
      who: [is('alien', 'refuse', 0, { size: 130 })],
      says: [10, '我们只踢月亮！', 'robot'],
    },
    { place: 'living-room', who: [is('woman', 'refuse', 0)], says: [10, '窗户都没开！', 'woman'] },
    {
      place: 'living-room',
      who: [is('woman', 'stamp', -60, { look: 'angry' }), is('boy', 'faint', 90)],
      says: [-50, '你，再说一遍？', 'woman'],
    },
    {
      place: 'living-room',
      who: [is('mouse', 'refuse', 0, { size: 130 })],
      says: [10, '花瓶又不能吃！', 'tiny'],
    },
    {
      place: 'living-room',
      who: [is('man', 'tremble', 0, { mood: 'cry' }), thing('coin', 90, 36)],
      says: [10, '不是我！我没动！', 'man'],
    },
    {
      place: 'living-room',
      who: [is('woman', 'think', -70), is('boy', 'tremble', 80, { left: true, mood: 'cry' })],
      says: [-60, '你哪来的钱？', 'woman'],
    },
    {
      place: 'living-room',
      who: [
        is('man', 'run', 106, { mood: 'cry' }),
        is('woman', 'run', -60, { mood: 'angry', holds: 'broom' }),
      ],
      says: [-50, '老——公——！', 'woman'],
    },
    {
      place: 'living-room',
      who: [
        is('woman', 'laugh', -110, { holds: 'money-bag' }),
        is('boy', 'cheer', 0),
        is('man', 'cry', 118),
      ],
      says: [-90, '今晚吃火锅！', 'woman'],
    },
    {
      place: 'living-room',
      who: [is('woman', 'point', -80), is('boy', 'startle', 90, { left: true })],
      says: [-70, '作业写了吗？', 'woman'],
    },
  ],
};
