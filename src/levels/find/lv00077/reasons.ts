/** By tag: what stands in the strip, its picture there, and where it is found. */
export const reasons: [name: string, picture: string, place: string][] = [
  ['游戏卡', 'game-cards', '抽屉里的游戏卡'],
  ['看球赛', 'tv-football', '电视里的球赛'],
  ['游戏机', 'game-console', '衣柜里的游戏机'],
  ['私房钱', 'secret-money', '地板下的私房钱'],
  ['脏衣服', 'worn-clothes', '地上的脏衣服'],
  ['没洗碗', 'dirty-dishes', '茶几上的脏碗'],
  ['纪念日', 'anniversary-calendar', '日历上的纪念日'],
  ['瞎道歉', 'standing:man/sad', '男朋友的道歉'],
  ['回个哦', 'phone-of-hers', '手机里的聊天'],
  ['喝奶茶', 'empty-tea', '窗台上的空奶茶'],
];
