/*
 * Holds the titles, hints and closing lines of level 12; hero is the name of the giant's node.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 12 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_12',
    level: '12',
    levelType: 3,
    title: '帮助夸父追到太阳',
    levelTitle: '逐日',
    tips: '夸父需要帮助#把水拖到渭的田里，再把三点水也拖到田里，再点击夸字',
    winText: '下楼还得是电梯',
    loseText: '谁把我灯关了？',
  },
  winLine: '夸父：原来种地比跑步快！',
  hero: 'kuafu',
};
