/*
 * Supplies seven two-part sayings, each split into its opening and its joking end.
 */
import type { LinkData } from '../types';

/**
 * `record.tips` stays as it is, so `tipsOf` puts the hint from the pairs and
 * `level85&image/daan_85` into `tipsView`.
 */
export const table: LinkData = {
  places: { fklyl: 2 },
  record: {
    gameAloneBundle: undefined,
    tips: '1.甲鱼退房憋不住了2.砂布擦屁股给我漏了一手3.飞机上挂水瓶玩的高水平#label85',
  },
  look: 'laundry',
  kind: 'sayings',
  rules: { touched: 'click' },
  title: '连线',
  levelTitle: '连接歇后语1',
  task: '话只说了一半，\n后半句呢？',
  refusals: ['串门串错啦！', '街坊都听不懂！', '话不是这么接的！'],
  winText: '歇后语小天才就是你',
  pairs: [
    ['甲鱼退房', '憋不住了', '鳖先生，慢走！', 'turtle'],
    ['陈年水龙头', '真的锈', '锈得真优秀！', 'droplet'],
    ['飞机上点灯', '高明呀', '又高又明！', 'airplane'],
    ['被窝里放屁', '能闻能捂', '文武双全！', 'person-in-bed'],
    ['熊猫点外卖', '笋到家了', '加辣不加竹子！', 'panda'],
    ['麻雀吃蟋蟀', '雀食蟀', '确实帅！', 'bird'],
    ['肚脐眼放屁', '你怎么响的', '你怎么想的！', 'dashing-away'],
  ],
};
