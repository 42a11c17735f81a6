/*
 * Gives the data of the mirror saying: all four sentences use the six tiles and end in 不是人, so
 * only the part before that varies.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  script: 'level34',
  place: 'old-lane',
  host: { who: 'pig', voice: 'pig', asks: '镜子里是谁？真丑！', x: -80 },
  things: [['mirror', 150, -222, 180]],
  title: '八戒照镜子，里外看见了什么？',
  levelTitle: '八戒照镜子',
  words: '人 照 猪八戒 镜子 里外 不是',
  sentences: [
    '猪八戒照镜子，里外不是人',
    '镜子照猪八戒，里外不是人',
    '猪八戒，里外照镜子，不是人',
    '镜子里外照猪八戒，不是人',
  ],
  tip: '镜子里一个，镜子外一个',
  winText: '八戒：镜子该换了！',
  loseText: '镜子：我看花眼了？',
};
