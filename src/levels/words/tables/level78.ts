/*
 * Gives five rounds of 18 tiles each: 3 + 15 in the first, where 人 is given, 4 + 14 in the next
 * three, and 3 + 15 in the last, where SHOW is one tile.
 */
import type { ChainData } from '../types';

export const table: ChainData = {
  kind: 'chain',
  tilePiece: 'geziSprit',
  place: 'lantern-street',
  host: {
    who: 'teenager',
    look: 'barefoot',
    voice: 'boy',
    asks: '哎哟，我的鞋呢？',
    x: -260,
    y: -225,
    size: 270,
  },
  title: '成语接龙：一双鞋的故事',
  levelTitle: '成语接龙',
  rounds: [
    ['人 山 人 海', '羊牛马鸡鸭鱼米面瓜果豆茶酒糖盐', '鞋都挤掉了！'],
    ['海 阔 天 空', '虾蟹船帆桥井河湖冰雪伞鞋帽碗', '鞋漂走了！'],
    ['空 前 绝 后', '左右上下里外东西南北高低中中', '前后都没有鞋！'],
    ['后 起 之 秀', '早晚睡床被枕梦鼾钟铃懒腰哈欠', '起晚了也算？'],
    ['SHOW 一 下', '猫狗兔虎龙蛇猴猪鼠鸟龟蛙蝶蜂蚁', '光着脚，也要秀！'],
  ],
  tip: '上一句的尾巴，是下一句的头',
  winText: '鞋没找到，舞先跳完了！',
  loseText: '接不上了，鞋也没了！',
};
