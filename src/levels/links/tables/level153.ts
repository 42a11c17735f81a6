/*
 * Defines a round that matches the first half of an old folk saying with its punch line, taking
 * the shared sound rules unchanged.
 */
import { ownSounds } from '../rules';
import type { LinkData } from '../types';

/**
 * Here rules is the ownSounds object itself. To change one setting for this table, spread it into
 * a new object as level155 does, or the change reaches its other users.
 */
export const table: LinkData = {
  places: { fklyl: 10 },
  record: { tips: '特殊处理#label153' },
  look: 'noodles',
  place: 'country-road',
  host: ['farmer', 'man'],
  kind: 'words',
  rules: ownSounds,
  title: '老歇后语，还记得吗',
  levelTitle: '老歇后语',
  task: '村口老话，\n你接得上吗？',
  refusals: ['村口大爷直摇头！', '牛头不对马嘴！', '回村里再听三年！'],
  winText: '村口大爷给你让座了！',
  loseText: '天黑了，村口散了',
  flies: ['chair', 'old-man', 'clapping-hands'],
  pairs: [
    ['芝麻开花', '节节高', '作业也节节高！', 'seedling'],
    ['竹篮打水', '一场空', '篮子洗干净了！', 'basket'],
    ['小葱拌豆腐', '一清二白', '再滴点香油！', 'leafy-green'],
    ['泥菩萨过河', '自身难保', '快上船！', 'water-wave'],
    ['老鼠过街', '人人喊打', '我只是路过！', 'mouse'],
    ['狗拿耗子', '多管闲事', '猫下岗了！', 'dog'],
    ['外甥打灯笼', '照旧', '照舅舅呢！', 'red-paper-lantern'],
    ['猪鼻子插葱', '装象', '大象不服！', 'elephant'],
  ],
};
