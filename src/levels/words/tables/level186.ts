/*
 * Table of a sentence level with nine words. 我 is listed twice because each sentence needs it
 * twice, and either tile may stand in either place since only faces are compared.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'study',
  host: { who: 'person-in-bed', voice: 'boy', asks: '再睡五分钟……', size: 330 },
  things: [['zzz', 90, 10, 80]],
  title: '早上起不来，到底怪谁？',
  levelTitle: '怪被窝',
  words: '走 被窝 我 不是 让 懒 不肯 是 我',
  sentences: [
    '不是我懒，是被窝不肯让我走',
    '是我懒，不是被窝不肯让我走',
    '我不是懒，是被窝让我不肯走',
    '我是懒，不是被窝让我不肯走',
    '不是我不肯走，是被窝让我懒',
    '是我不肯走，不是被窝让我懒',
    '我不是不肯走，是被窝让我懒',
    '我是不肯走，不是被窝让我懒',
    '不是我，是被窝懒，不肯让我走',
    '不是我懒，是我不肯让被窝走',
    '不是被窝懒，是我不肯让我走',
    '不是我懒，被窝是不肯让我走',
    '是我懒，被窝不是不肯让我走',
  ],
  tip: '早上起不来，怪谁？',
  winText: '被窝：我可没拉你！',
  loseText: '被窝：你先睡醒再说！',
};
