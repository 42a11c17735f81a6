/*
 * Plain data for level 77: its places in two listings, its texts, and a line for each ending. The
 * hint numbers the reasons in tag order, starting from 1.
 */
import type { LevelFile } from '../record';

export const level: LevelFile = {
  places: { normal: 3, rmhj: 46 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'lv00077',
    level: '77',
    gameAloneBundle: 'lv00077',
    levelType: 1,
    title: '女朋友为什么生气？找出十个原因',
    levelTitle: '她为什么生气',
    tips: '抽屉、衣柜、电视都点开看看#1.抽屉里的游戏卡 2.电视里的球赛 3.衣柜里的游戏机 4.地板下的私房钱 5.脏衣服 6.脏碗 7.日历上的纪念日 8.男朋友的道歉 9.手机里的聊天 10.喝光的奶茶',
    winText: '十个原因，全找到了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '女朋友：算你聪明，碗归你洗一个月！',
  loseLine: '再仔细看看，她真的很生气！',
};
