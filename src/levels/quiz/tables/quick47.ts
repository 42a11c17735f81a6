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
    '谁知盘中餐，粒粒皆…… | 好吃 | *辛苦 → 吃干净，一粒不剩！',
    '遥知不是雪，为有…… | 冰箱来 | *暗香来 → 阿嚏！真香！',
    '少小离家老大回，乡音无改…… | 作业没写 | *鬓毛衰 → 头发也没剩几根！',
    '借问酒家何处有？牧童遥指…… | *杏花村 → 走，我请你！ | 停车场',
    '小时不识月，呼作…… | 大烧饼 | *白玉盘',
  ],
};
