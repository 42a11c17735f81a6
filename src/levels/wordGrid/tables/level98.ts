import { plain } from '../rules';
import type { GridData } from '../types';

export const table: GridData = {
  places: { wgxxl: 20, normal: 44 },
  rules: { ...plain, winDelay: 2.5, timer: 'miniGames', clockRestarts: true },
  theme: '梳妆台上的瓶瓶罐罐',
  title: '找到并消除化妆品',
  levelTitle: '消除化妆品',
  tip: '妈妈的梳妆台上全都有',
  hard: [9, 16, 22],
  winText: '这次出门，全家只等了你一会儿',
  seconds: 120,
  loseText: '再仔细想想',
  colour: 'pink',
  pictures: ['lipstick', 'nail-polish'],
  phrases: `
    面膜 双眼皮贴 洗面奶 口红 腮红 护手霜 防晒霜 粉底液 眼线笔 睫毛膏
    指甲油 粉饼 眉笔 眼影 卸妆水 爽肤水 润唇膏 雪花膏 香水 精华 花露水
    发胶 遮瑕膏 化妆棉
  `,
  grid: `
    卸妆水眉眼双香口
    防面膜笔皮护水红
    晒睫毛膏贴手洗花
    霜雪指精华霜面露
    眼花甲遮瑕膏奶水
    线膏油粉底眼润爽
    笔化妆棉液影唇肤
    腮红发胶粉饼膏水
  `,
};
