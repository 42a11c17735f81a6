/*
 * Gives the data of a word-order level in which all eight sentences use the same seven tiles; no
 * `answer` is set, so the tips follow the first sentence.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'peach-garden',
  host: { who: 'grandma', voice: 'grandma', asks: '哎哟，这么大的园子！' },
  things: [
    ['butterfly', 150, -40, 70],
    ['blossom', -160, -222, 90],
  ],
  title: '刘姥姥头一回逛大花园，怎么样？',
  levelTitle: '刘姥姥',
  words: '看 刘 进 姥姥 观园 花了眼 大',
  sentences: [
    '刘姥姥进大观园，看花了眼',
    '刘姥姥花了眼，看进大观园',
    '看刘姥姥进大观园，花了眼',
    '刘姥姥花了眼，进大观园看',
    '刘姥姥进大观园花了眼，看',
    '大观园，刘姥姥进看花了眼',
    '刘大姥姥进观园，看花了眼',
    '进大观园，刘姥姥看花了眼',
  ],
  tip: '乡下来的姥姥，头一回逛大花园',
  winText: '刘姥姥照镜子：亲家母，你也来啦！',
  loseText: '刘姥姥迷路了！',
};
