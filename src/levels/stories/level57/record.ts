/*
 * Plain data for the level: its names, the tip that tells the way to 15, and the closing lines.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 32 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_57',
    level: '57',
    levelType: 3,
    title: '称出15斤西瓜',
    levelTitle: '公平秤',
    tips: '这秤不公平，切瓜还缺把刀#把秤字的禾向左划掉，放一个整瓜（10斤）；另一个瓜放上案板，拖出华字的匕切开，再放半个瓜（5斤）',
    winText: '秤平了，心也平了',
    loseText: '谁把我灯关了？',
  },
  winLine: '秤里少了禾，心里多了平！',
};
