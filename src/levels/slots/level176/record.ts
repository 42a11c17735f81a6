/*
 * Plain data that files the level and holds its Chinese texts; in `tips` a # parts the hint from
 * the solution.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_176',
    level: '176',
    gameAloneBundle: 'level176',
    levelType: 1,
    title: '一天七个桃，早晚各几个？',
    levelTitle: '朝三暮四',
    tips: '加起来是七，猴子要早上多#早上4个，晚上3个',
    winText: '朝三暮四，朝四暮三！',
    loseText: '谁把我灯关了？',
  },
  winLine: '朝三暮四，朝四暮三，反正都是七个！',
};
