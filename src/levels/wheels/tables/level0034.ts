/*
 * Holds the table of a level in which a hippo must answer his wife's question about her weight.
 * Three wheels of 7, 11 and 13 words make 1001 sentences, of which 17 are listed with a reply. The
 * listed ones share a few pictures and bring their own words, which repliesOf puts into the
 * picture's speech.
 */
import { is, thing } from '../cast';
import type { WheelData } from '../types';

/**
 * Marks the husband in the third panel and in the happy reply; both hippos there are the same
 * picture, so the colour tells them apart.
 */
const husband = '#b9cdf5';
const scale = thing('broken-scale', 0, 120);

/**
 * right holds places in sentences, so a sentence added before them shifts both numbers. Sentences
 * that start with 嗯 must be written with the comma that spoken adds, or turnsFor finds no way to
 * say them. 嗯，秤坏了 is found at 3, 5 and 5 on the wheels. The fallback, reply 5, is used by no
 * listed sentence and brings no words of its own, so it keeps the dots of the picture.
 */
export const table: WheelData = {
  places: { normal: 89, rmhj: 41 },
  page: 'blue',
  title: '第三格河马先生该说什么？',
  levelTitle: '我胖了吗',
  tip: '先说嗯，再怪别的东西',
  winText: '会说话的河马，今晚有西瓜吃',
  wants: '怎么说，太太才高兴？',
  asks: 'pig',
  panels: [
    {
      place: 'lakeside',
      up: 0,
      who: [scale, is('hippopotamus', 'tremble', 0, { size: 140, y: 44 })],
      says: [-110, '咔嚓！'],
    },
    {
      place: 'lakeside',
      up: 0,
      who: [is('hippopotamus', 'stamp', -80, { size: 150 }), thing('broken-scale', 96, 110)],
      says: [-70, '我是不是胖了？'],
    },
    {
      place: 'lakeside',
      up: 0,
      who: [
        is('hippopotamus', 'idle', -100, { size: 116 }),
        thing('broken-scale', 2, 84),
        is('hippopotamus', 'tremble', 108, { left: true, size: 116, colour: husband }),
      ],
    },
  ],
  speaker: 108,
  blank: '___________!',
  wheels: [
    '你 大象 我 嗯 医生 月亮 隔壁',
    '头发 肚子 脸 裙子 屁股 秤 影子 鼻子 胃口 牙 耳朵',
    '发芽了 变圆了 像西瓜 饿了 卡住了 坏了 像气球 打呼噜 掉水里了 太老了 着火了 想回家 长毛了',
  ],
  sentences: [
    ['你肚子变圆了', 0, '今晚你睡河底！'],
    ['嗯，秤坏了', 1, '我就说嘛！'],
    ['嗯，秤太老了', 1, '明天换个新的！'],
    ['嗯，肚子变圆了', 0, '你再“嗯”一遍？'],
    ['你脸像西瓜', 0, '今晚没西瓜吃！'],
    ['你脸像气球', 2, '那我飞走啦！'],
    ['我肚子饿了', 3, '就知道吃！'],
    ['嗯，肚子饿了', 3, '我问你胖不胖！'],
    ['我屁股卡住了', 3, '自己想办法！'],
    ['月亮脸变圆了', 3, '别扯远了！'],
    ['大象肚子变圆了', 4, '说我干什么？'],
    ['大象屁股卡住了', 4, '快拉我一把！'],
    ['大象肚子打呼噜', 4, '那是打雷！'],
    ['医生肚子变圆了', 6, '昨天吃多了……'],
    ['医生头发掉水里了', 6, '那是假发！'],
    ['你裙子卡住了', 0, '谁给我买小了？'],
    ['你裙子太老了', 0, '你说谁老？！'],
  ],
  right: [1, 2],
  other: [5],
  replies: [
    {
      place: 'lakeside',
      up: 0,
      who: [is('hippopotamus', 'stamp', 0, { size: 170, colour: '#ff8f8f' })],
      says: [10, '', 'woman'],
    },
    {
      place: 'lakeside',
      up: 0,
      who: [
        is('hippopotamus', 'dance', -84, { size: 140 }),
        thing('red-heart', 4, 50, { y: 90 }),
        is('hippopotamus', 'adore', 90, { left: true, size: 130, colour: husband }),
      ],
      says: [-74, '', 'woman'],
    },
    {
      place: 'lakeside',
      up: 0,
      who: [is('hippopotamus', 'float', 0, { size: 140, y: 50 })],
      says: [10, '', 'woman'],
    },
    {
      place: 'lakeside',
      up: 0,
      who: [is('hippopotamus', 'refuse', 0, { size: 160 })],
      says: [10, '', 'woman'],
    },
    { place: 'plain', who: [is('elephant', 'refuse', 0, { size: 160 })], says: [10, '', 'demon'] },
    {
      place: 'lakeside',
      up: 0,
      who: [is('hippopotamus', 'idle', -80, { size: 150 })],
      says: [-70, '......'],
    },
    { place: 'hospital', who: [is('doctor', 'talk', 0)], says: [10, '', 'man'] },
  ],
};
