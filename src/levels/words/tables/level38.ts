/*
 * Gives the data of the donkey saying: its four sentences are two patterns of all six tiles, each
 * with 看 and 瞧 either way round.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  script: 'level34',
  place: 'country-road',
  host: { who: 'donkey', voice: 'pig', asks: '坐稳了，别看书！', x: -60, size: 260 },
  things: [['open-book', 150, -250, 120]],
  title: '骑在驴上看书，这话怎么说？',
  levelTitle: '骑驴看唱本',
  words: '看 唱本 走着 驴 骑 瞧',
  sentences: [
    '骑驴看唱本，走着瞧',
    '骑驴瞧唱本，走着看',
    '瞧，骑驴走着，看唱本',
    '看，骑驴走着，瞧唱本',
  ],
  tip: '人在驴背上，还要看书',
  winText: '驴：看完了讲给我听！',
  loseText: '驴往回走了！',
};
