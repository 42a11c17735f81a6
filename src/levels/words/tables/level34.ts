/*
 * Gives the data of the sour-grapes level: nine orders of all five tiles are right because the
 * grapes are sour in them; the five in `silly` make the fox the sour one.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'evening-pasture',
  host: { who: 'fox', voice: 'dog', asks: '够不着，我不吃了！', x: -60 },
  things: [['grapes', 180, 40, 130]],
  title: '够不着葡萄，狐狸怎么说？',
  levelTitle: '酸葡萄',
  words: '说 酸的 葡萄 是 狐狸',
  sentences: [
    '狐狸说，葡萄是酸的',
    '葡萄是酸的，狐狸说',
    '狐狸说，酸的是葡萄',
    '酸的是葡萄，狐狸说',
    '狐狸说，是葡萄酸的',
    '狐狸说，是酸的葡萄',
    '是酸的葡萄，狐狸说',
    '是狐狸说，葡萄酸的',
    '说葡萄是酸的狐狸',
  ],
  silly: {
    葡萄说狐狸是酸的: '狐狸：你尝过我？',
    葡萄说酸的是狐狸: '狐狸：你尝过我？',
    狐狸是酸的葡萄说: '狐狸：你尝过我？',
    酸的是狐狸葡萄说: '狐狸：你尝过我？',
    说狐狸是酸的葡萄: '狐狸：你尝过我？',
  },
  tip: '够不着的那一位说的',
  winText: '葡萄：你倒是尝一口呀！',
  loseText: '葡萄：这话可不是我说的！',
};
