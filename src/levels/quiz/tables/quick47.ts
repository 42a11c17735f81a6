import type { Quiz } from '../types';

/** A poet has lost the ends of his verses. */
export const table: Quiz = {
  name: 'Level_47',
  title: '快速答题：诗人忘词了',
  levelTitle: '快速答题3',
  tip: '小时候背过的，念念看',
  winText: '诗人：还是你记性好！',
  loseText: '诗人：我写的是这个？',
  backdrop: 'rice-terraces',
  host: { who: 'scholar', voice: 'man' },
  opens: '下半句是什么？',
  way: 'quick',
  questions: [
    '谁知盘中餐，粒粒皆…… | 好吃 → 农民伯伯：好吃，也辛苦！ | *辛苦 → 吃干净，一粒不剩！',
    '遥知不是雪，为有…… | 冰箱来 → 王安石：宋朝没有冰箱！ | *暗香来 → 阿嚏！真香！',
    '少小离家老大回，乡音无改…… | 作业没写 → 贺知章：我都八十多了！ | *鬓毛衰 → 头发也没剩几根！',
    '借问酒家何处有？牧童遥指…… | *杏花村 → 走，我请你！ | 停车场 → 牛：我不用停车！',
    '小时不识月，呼作…… | 大烧饼 → 李白：饿了就先吃饭！ | *白玉盘 → 看，它又圆了！',
  ],
};
