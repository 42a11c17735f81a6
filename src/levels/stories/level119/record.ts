/*
 * Holds the level's settings and texts as plain data: its title, hints and closing lines.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_119',
    level: '119',
    levelType: 3,
    title: '帮阿凡提进城',
    levelTitle: '扫码进城',
    tips: '阿凡提没有码，只有一匹马#从“提”里拖出“扌”，再拖出“日”的右边，两样放在一起成“扫”，扫一扫马，再点城门',
    winText: '扫码？扫马！',
    loseText: '没扫码，不让进！',
  },
  winLine: '扫马，也是扫码嘛！',
};
