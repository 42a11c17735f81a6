/*
 * Holds the titles, hints and closing lines of level 125, along with its place number and bundle
 * names.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 46 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_125',
    level: '125',
    levelType: 3,
    gameAloneBundle: 'level125',
    title: '帮小袁约小秋',
    levelTitle: '有缘',
    tips: '小秋，当然是秋天才有空#按住冬往左滑，一季一季滑到秋，再点小袁打电话',
    winText: '有袁千里来相会',
    loseText: '谁把我灯关了？',
  },
  winLine: '有袁千里来相会，她就在你背后！',
};
