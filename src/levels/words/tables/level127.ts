/*
 * Table of a sentence level. All seven words are used in each of the eleven sentences, so the row
 * takes the whole tray and no counter is shown; the commas are not part of the comparison.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'living-room',
  host: { who: 'grandma', voice: 'grandma', asks: '乖孙，再吃一碗！', holds: 'steaming-bowl' },
  title: '奶奶又端着碗来了，这叫什么？',
  levelTitle: '有一种饿',
  words: '觉得 没吃饱 奶奶 叫 你 有一种 饿',
  sentences: [
    '有一种饿，叫奶奶觉得你没吃饱',
    '有一种没吃饱，叫奶奶觉得你饿',
    '有一种饿，叫你觉得奶奶没吃饱',
    '有一种没吃饱，叫你觉得奶奶饿',
    '奶奶觉得，有一种饿叫你没吃饱',
    '奶奶觉得，有一种没吃饱叫你饿',
    '奶奶觉得你有一种饿，叫没吃饱',
    '奶奶觉得你有一种没吃饱，叫饿',
    '你觉得，有一种饿叫奶奶没吃饱',
    '你觉得奶奶有一种饿，叫没吃饱',
    '有一种奶奶觉得你没吃饱，叫饿',
  ],
  tip: '奶奶看你，怎么看都是饿的',
  winText: '奶奶：再来一碗！就一碗！',
  loseText: '奶奶没听懂，先给你盛一碗！',
};
