/*
 * Gives the data of a poem level with seven right rows, each five of the ten tiles long; 买 and 镜
 * are in none, and `silly` answers both.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  script: 'level31',
  place: 'city-gate',
  host: { who: 'scholar', voice: 'man', asks: '太阳快下山了！' },
  things: [['long-ladder', 170, -222, 90]],
  title: '想看得更远，诗人怎么办？',
  levelTitle: '看得更远',
  words: '买 一 个 望 楼 更 上 远 镜 层',
  sentences: [
    '更上一层楼',
    '更上楼，望远',
    '上楼，望更远',
    '上层楼，望远',
    '上个楼，望远',
    '上一层，望远',
    '上一楼，望远',
  ],
  silly: { 望远镜: '那要等一千年！', 买: '我没带钱！' },
  tip: '诗人腿脚好，舍得爬',
  winText: '王之涣：再上一层，我就喘了！',
  loseText: '站在原地，什么也没看见！',
};
