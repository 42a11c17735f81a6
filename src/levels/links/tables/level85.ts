import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 2 },
  record: {
    gameAloneBundle: undefined,
    tips: '1.甲鱼退房憋不住了2.砂布擦屁股给我漏了一手3.飞机上挂水瓶玩的高水平#label85',
  },
  look: 'laundry',
  title: '街坊说半句，你接半句',
  levelTitle: '街坊歇后语',
  task: '话只说一半，\n另一半在右边！',
  refusals: ['串门串错啦！', '街坊都听不懂！', '话不是这么接的！'],
  nearly: {
    被窝里放屁憋不住了: '憋不住？\n那是鳖的事！',
    肚脐眼放屁憋不住了: '憋不住？\n那是鳖的事！',
    肚脐眼放屁能闻能捂: '捂被子，不捂肚子！',
  },
  winText: '鳖先生又回来了：房卡忘啦！',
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
