import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 3 },
  record: {
    gameAloneBundle: undefined,
    tips: '1.外卖员敲门你菜到家了2.孩子他爸失踪丢大人了3.老头子坐摇篮装孙子#label88',
  },
  look: 'market',
  place: 'morning-market',
  title: '念出声，歇后语就通了',
  levelTitle: '谐音歇后语',
  task: '前半句在左边，\n笑点在右边！',
  refusals: ['这俩不搭，退货！', '秤砣都摇头！', '拿错筐啦！'],
  nearly: {
    孩子他爸失踪憋伤心: '伤心的是鳖！',
    老头子坐摇篮你算老几: '坐摇篮的，最小！',
  },
  winText: '和尚拍手：妙啊！庙啊！',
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
