/*
 * Table of a level where animals are missing from sayings. Each character of tiles is one tile,
 * and the nine match the nine bracketed animals with none to spare, so a changed saying needs its
 * tile changed too.
 */
import type { RunawayData } from '../types';

export const table: RunawayData = {
  kind: 'runaways',
  tilePiece: 'dragTianZi',
  place: 'morning-market',
  host: { who: 'farmer', voice: 'man', asks: '谁跑丢了？', x: -250 },
  title: '老话里的动物跑了，送它们回家',
  levelTitle: '动物回家',
  tiles: '马蛙虎鹅羊蛇龙鸟狗',
  sayings: [
    ['狐假[虎]威', 'tiger', '威风是我的！'],
    ['处处闻啼[鸟]', 'bird', '该起床了！'],
    ['井底之[蛙]', 'frog', '天就这么大！'],
    ['打草惊[蛇]', 'snake', '谁踩我家屋顶？'],
    ['鸡飞[狗]跳', 'dog', '是鸡先飞的！'],
    ['替罪[羊]', 'ewe', '又是我？'],
    ['指鹿为[马]', 'horse', '像吗？'],
    ['叶公好[龙]', 'dragon', '他怎么跑了？'],
    ['千里送[鹅]毛', 'goose', '拔我一根试试！'],
  ],
  tip: '每句老话都缺一只动物',
  winText: '动物都到家了，鹅少了一根毛！',
  loseText: '动物又跑了！',
};
