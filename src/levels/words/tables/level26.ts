/*
 * Table of a sentence level with two jokes. A wrong row such as 愿者钓鱼姜太公上钩 holds both silly texts
 * and gets the line of the first key, 姜太公上钩.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'near-bank',
  host: {
    who: 'wiseman',
    voice: 'grandpa',
    asks: '不急，会有鱼来的',
    holds: ['straight-rod', 5],
    glad: { holds: 'straight-rod-with-fish' },
    x: -60,
  },
  title: '姜太公不用弯钩，鱼怎么上来？',
  levelTitle: '姜太公钓鱼',
  words: '上 钓 鱼 钩 愿 者 姜太公',
  sentences: ['姜太公钓鱼，愿者上钩', '姜太公钓鱼，愿上钩者'],
  silly: { 姜太公上钩: '怎么把我钓上来了？', 愿者钓鱼: '那我回家睡觉！' },
  tip: '他的鱼钩是直的',
  winText: '鱼：我就是来看看他长啥样！',
  loseText: '鱼没看懂，游走了！',
};
