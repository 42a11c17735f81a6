/*
 * Plain data without logic: two place numbers, bundle and level names, and the title, tips and
 * closing texts.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 73, rmhj: 25 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_223',
    level: '223',
    gameAloneBundle: 'level223',
    levelType: 1,
    title: '电脑中毒了，快清干净！',
    levelTitle: '电脑中毒',
    tips: '病毒越点越多，那些“好帮手”也信不过#长按图标，点红叉，把三个软件全部删掉',
    winText: '删掉了帮手，病毒也没了靠山',
    loseText: '别慌，重启能治百病',
  },
};
