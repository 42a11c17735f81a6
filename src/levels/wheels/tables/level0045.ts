/*
 * Holds the table of a level in which a boy who is late must leave his teacher without an answer.
 * Wheels of 5, 14 and 10 words offer the sentences, and 18 are listed. Some replies serve one
 * sentence and speak their own line; those shared by two sentences get the words from the
 * sentence.
 */
import { is, thing } from '../cast';
import type { WheelData } from '../types';

/**
 * The size is 130 unless given: the first panel takes it as it is, and the reply in which the sign
 * itself speaks asks for 140.
 */
const sign = (x: number, size = 130) => thing('school-sign', x, size);

/**
 * There is one solution, at place 15: 路牌叫我慢慢走, with the wheels at 4, 0 and 6. The first panel
 * prepares it, since the sign is there when the boy slows down. The wheels open on the first
 * listed sentence, 闹钟叫我再睡会儿, which is wrong, so the level does not start solved. That sentence and
 * the fallback both use reply 0, but the sentence keeps the clock's line while the fallback
 * replaces it with dots. Replies 1, 4, 7 and 8 have two sentences each, and all of those bring
 * their own words.
 */
export const table: WheelData = {
  places: { normal: 88, rmhj: 40 },
  page: 'orange',
  title: '第三格说什么，老师没话说？',
  levelTitle: '又迟到了',
  tip: '谁让他走得这么慢的？',
  winText: '听路牌的话，也要早点出门哦',
  wants: '怎么说，老师没话说？',
  asks: 'boy',
  panels: [
    {
      place: 'country-road',
      who: [sign(94), is('boy', 'sneak', -80)],
      says: [-70, '慢……慢……'],
    },
    {
      place: 'classroom',
      up: 44,
      who: [
        is('teacher', 'stamp', -90),
        thing('nine-oclock', 10, 60, { y: 92 }),
        is('boy', 'startle', 100, { left: true }),
      ],
      says: [-80, '怎么又迟到了？'],
    },
    {
      place: 'classroom',
      up: 44,
      who: [
        is('teacher', 'think', -90, { size: 140, y: -10 }),
        is('boy', 'talk', 90, { left: true, size: 140, y: -10 }),
      ],
    },
  ],
  speaker: 90,
  blank: '___________!',
  wheels: [
    '闹钟 小狗 妈妈 公交车 路牌',
    '叫我 吃了 背着 抱着 忘了 带我 追着 偷穿 害怕 陪我 送我 梦见 偷了 想念',
    '再睡会儿 我的作业 我的书包 我的鞋子 跑步 去海边 慢慢走 早饭 唱歌 刷牙',
  ],
  sentences: [
    ['闹钟叫我再睡会儿', 0],
    ['小狗吃了我的作业', 1, '数学题太难啃！'],
    ['小狗吃了我的鞋子', 1, '这味儿，正宗！'],
    ['小狗背着我的书包', 2],
    ['小狗吃了早饭', 3],
    ['妈妈叫我再睡会儿', 4, '我说快起来！'],
    ['妈妈叫我慢慢走', 4, '我叫你快跑！'],
    ['妈妈偷穿我的鞋子', 5],
    ['公交车带我去海边', 6],
    ['公交车叫我跑步', 7, '我堵着呢！'],
    ['公交车背着我的书包', 7, '书包在终点站！'],
    ['路牌叫我再睡会儿', 8, '我都没睡过！'],
    ['路牌叫我跑步', 8, '我腿都没有！'],
    ['闹钟忘了唱歌', 9],
    ['闹钟陪我再睡会儿', 10],
    ['路牌叫我慢慢走', 11],
    ['小狗陪我跑步', 12],
    ['妈妈送我去海边', 13],
  ],
  right: [15],
  other: [0, '......'],
  replies: [
    {
      place: 'night-room',
      up: 64,
      who: [is('alarm-clock', 'shout', 0, { size: 130 })],
      says: [10, '我喊了八遍！', 'robot'],
    },
    { place: 'living-room', who: [is('dog', 'laugh', 0, { size: 150 })], says: [10, '', 'dog'] },
    {
      place: 'classroom',
      up: 44,
      who: [thing('backpack', -60, 84), is('dog', 'hop', 40, { size: 130 })],
      says: [50, '老师早！汪！', 'dog'],
    },
    {
      place: 'kitchen',
      up: 50,
      who: [is('dog', 'laugh', -50, { size: 140 }), thing('bun-steamer', 96, 100)],
      says: [-40, '肉包子真香！', 'dog'],
    },
    { place: 'kitchen', up: 50, who: [is('woman', 'stamp', 0)], says: [10, '', 'woman'] },
    { place: 'living-room', who: [is('woman', 'dance', 0)], says: [10, '有点挤脚！', 'woman'] },
    {
      place: 'beach',
      who: [is('bus', 'hop', 0, { size: 170 })],
      says: [10, '今天浪真大！', 'robot'],
    },
    { place: 'bus-stop', who: [is('bus', 'tremble', 0, { size: 170 })], says: [10, '', 'robot'] },
    { place: 'country-road', who: [sign(0, 140)], says: [10, '', 'robot'] },
    {
      place: 'night-room',
      up: 64,
      who: [is('alarm-clock', 'cry', 0, { size: 130 })],
      says: [10, '嗓子喊哑了……', 'robot'],
    },
    {
      place: 'night-room',
      up: 64,
      who: [is('alarm-clock', 'sleep', 0, { size: 130 })],
      says: [10, '呼……叮……呼……', 'robot'],
    },
    {
      place: 'classroom',
      up: 44,
      who: [is('teacher', 'faint', -80), is('boy', 'cheer', 90)],
      says: [-70, '你……说得对！', 'woman'],
    },
    {
      place: 'school-yard',
      who: [is('dog', 'run', 60, { size: 130 }), is('boy', 'run', -90)],
      says: [60, '我早就到了，汪！', 'dog'],
    },
    {
      place: 'beach',
      who: [is('woman', 'startle', -70), is('boy', 'dance', 80)],
      says: [-60, '今天不是周末？', 'woman'],
    },
  ],
};
