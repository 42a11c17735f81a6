/** What came along to the moon: its character, its picture, and why it is of no use there. */
export const luggage: [character: string, icon: string, why: string][] = [
  ['伞', 'umbrella', '月球从不下雨！'],
  ['筝', 'kite', '没风，飞不起来！'],
  ['铃', 'wind-chime', '没空气，听不见响！'],
  ['烛', 'candle', '没氧气，点不着！'],
  ['针', 'compass', '在这儿找不着北！'],
  ['梯', 'ladder', '一蹦就上去啦！'],
  ['钟', 'alarm-clock', '睡一晚要半个月！'],
  ['衣', 'one-piece-swimsuit', '月海里没有水！'],
  ['秤', 'balance-scale', '胖子来了也变轻！'],
  ['饼', 'moon-cake', '月饼？这个归我！'],
];
