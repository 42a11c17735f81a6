/*
 * Gives a market level seven sayings whose second halves are the joke.
 */
import type { LinkData } from '../types';

/**
 * Some ends work by sound: 憋伤心 is heard as 鳖，别伤心, which the remark spells out, so reword the two
 * together. `place` swaps only the backdrop of the look.
 */
export const table: LinkData = {
  places: { fklyl: 3 },
  record: {
    gameAloneBundle: undefined,
    tips: '1.外卖员敲门你菜到家了2.孩子他爸失踪丢大人了3.老头子坐摇篮装孙子#label88',
  },
  look: 'market',
  place: 'morning-market',
  kind: 'sayings',
  rules: { touched: 'click' },
  title: '连线',
  levelTitle: '连接歇后语2',
  task: '前半句说完了，\n笑点呢？',
  refusals: ['这俩不搭，退货！', '秤砣都摇头！', '拿错筐啦！'],
  winText: '歇后语小天才就是你',
  pairs: [
    ['小乌龟掉眼泪', '憋伤心', '鳖，别伤心！', 'loudly-crying-face'],
    ['和尚的房子', '庙啊', '妙啊！妙啊！', 'person-in-lotus-position'],
    ['全身贴膏药', '毛病不少', '先把嘴贴上！', 'adhesive-bandage'],
    ['外卖员敲门', '你菜到家了', '给个五星吧！', 'motor-scooter'],
    ['孩子他爸失踪', '丢大人了', '在河边钓鱼呢！', 'fishing-pole'],
    ['老头子坐摇篮', '装孙子', '摇快一点！', 'baby-bottle'],
    ['一个人拜把子', '你算老几', '老大也是我！', 'crown'],
  ],
};
