/*
 * Supplies an eight by eight grid of twenty-four cosmetics, played against the clock in some
 * hosts.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * The time of 80 s starts afresh with a replay. others is long because short product names easily
 * arise by chance: 粉 beside 饼 and 膏 could offer 粉膏.
 */
export const table: GridData = {
  places: { wgxxl: 20, normal: 44 },
  rules: { ...listening, rest: 1, winDelay: 2.5, timer: 'miniGames', clockRestarts: true },
  theme: '梳妆台上的瓶瓶罐罐',
  title: '找到并消除化妆品',
  levelTitle: '消除化妆品',
  tip: '妈妈的梳妆台上全都有',
  runsOn: true,
  winText: '这次出门，全家只等了你一会儿',
  seconds: 80,
  loseText: '再仔细想想',
  colour: 'pink',
  pictures: ['lipstick', 'nail-polish'],
  phrases: `
    面膜 双眼皮贴 洗面奶 口红 腮红 护手霜 防晒霜 粉底液 眼线笔 睫毛膏
    指甲油 粉饼 眉笔 眼影 卸妆水 爽肤水 润唇膏 雪花膏 香水 精华 花露水
    发胶 遮瑕膏 化妆棉
  `,
  others: `
    香膏 香露 唇油 水粉 粉膏 面油 眼霜 面霜 眼膏 眼膜 手膜 唇膜 发膜 发油 香粉 精华水 精华液 精华霜 精华膏 精华油 卸妆油 卸妆膏 卸妆棉
    护唇膏 护手膏 润手霜 眼线液 眼线膏 眼影膏 眼影笔 遮瑕笔 遮瑕液 粉底霜 粉底膏 防晒液 洗面霜 化妆水
  `,
  grid: `
    指粉底液面膜腮红
    甲防睫毛膏精华眼
    油晒眉笔化眼影线
    卸霜发粉妆香水笔
    妆雪胶饼棉洗面奶
    水花口护双眼爽润
    花膏红手霜皮肤唇
    露水遮瑕膏贴水膏
  `,
};
