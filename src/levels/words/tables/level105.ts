/*
 * Table of a comma level: both texts have the same characters, with the comma after the fourth or
 * wrongly after the second.
 */
import type { MisreadData } from '../types';

export const table: MisreadData = {
  kind: 'misread',
  tilePiece: 'dragTianDouHao',
  place: 'rented-room',
  host: { who: 'man', voice: 'man', asks: '妈妈的字条，怎么念？', x: -240 },
  title: '字条上少个逗号，放哪儿？',
  levelTitle: '袜子和面条',
  sentence: '洗完袜子，煮面条',
  misread: '洗完，袜子煮面条',
  tip: '袜子是用来穿的',
  winText: '面条归面条，袜子归袜子！',
  loseText: '今晚的面，有股怪味……',
};
