/*
 * Matches a shopping list written as it sounds in dialect with the same goods in standard Chinese.
 */
import type { LinkData } from '../types';

/**
 * `differs` names only `normal`, so this table does not set `levelType` for `fklyl`.
 */
export const table: LinkData = {
  places: { fklyl: 20, normal: 35 },
  record: {
    gameAloneBundle: undefined,
    tips: '良个好嘎——两个黄瓜两个粗——两个葱良工今九才——两公斤韭菜#label95',
  },
  differs: { normal: { levelType: 1 } },
  look: 'market',
  kind: 'sayings',
  title: '连线',
  levelTitle: '连接普通话',
  task: '老乡的单子，\n要买些啥？',
  refusals: ['买错啦，不给退！', '这菜，没这么念的！'],
  winText: '你普通话真棒',
  pairs: [
    ['良个好嘎', '两个黄瓜', '黄瓜，拍一拍！', 'cucumber'],
    ['两个粗', '两个葱', '葱，再送一根！', 'wrapped-gift'],
    ['良工今九才', '两公斤韭菜', '韭菜，包饺子！', 'dumpling'],
    ['胖曼曼五个', '方便面五个', '五包？今晚谁来？', 'steaming-bowl'],
    ['三工今洗红四', '三公斤西红柿', '西红柿炒鸡蛋！', 'tomato'],
    ['办工今白上党', '半公斤白砂糖', '糖，甜得我迷糊！', 'candy'],
  ],
};
