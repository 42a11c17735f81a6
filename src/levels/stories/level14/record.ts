/*
 * Gives the level its titles, tips and closing lines; the tips put a hint before the # and the
 * steps after it.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 14 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_14',
    level: '14',
    levelType: 3,
    title: '把电脑打开',
    levelTitle: '开机',
    tips: '电脑要插电#将亠拖到凶下面，电字下面的勾拖到月中间，再按主机开机键',
    winText: '兄弟帮我选个好名字。',
    loseText: '谁把我灯关了？',
  },
  winLine: '开机成功！请先做完作业再玩。',
};
