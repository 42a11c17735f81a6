/*
 * Table of a level where weather and nature words are missing from sayings. The nine tiles match
 * the nine brackets; 雨 and 水 also stand outside brackets in other sayings, but each is a gap only
 * once.
 */
import type { RunawayData } from '../types';

export const table: RunawayData = {
  kind: 'runaways',
  tilePiece: 'dragTianZi_2',
  place: 'peaks',
  host: { who: 'fairy', voice: 'woman', asks: '谁出走了？', x: -250 },
  title: '风花雪雨出走了，请它们回来',
  levelTitle: '风云回来',
  tiles: '云烟雪日花风水河雨',
  sayings: [
    ['独钓寒江[雪]', 'snowflake', '老爷爷，不冷吗？'],
    ['万事俱备只欠东[风]', 'wind-face', '来了来了！'],
    ['雷声大[雨]点小', 'cloud-with-rain', '我尽力了！'],
    ['三个和尚没有[水]喝', 'droplet', '谁去挑？'],
    ['大漠孤[烟]直', 'dashing-away', '今天没风，站得直！'],
    ['人闲桂[花]落', 'blossom', '接住我！'],
    ['井水不犯[河]水', 'water-wave', '各流各的！'],
    ['东边[日]出西边雨', 'sun', '伞借我一半！'],
    ['筋斗[云]', 'cloud', '坐稳，十万八千里！'],
  ],
  tip: '念出来，少了什么就补什么',
  winText: '风回来了，雨也回来了，快收衣服！',
  loseText: '又刮走了！',
};
