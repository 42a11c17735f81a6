/*
 * Plain data for one level: names, texts for both endings, and tips with the solution after the #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 22 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_22',
    level: '22',
    levelType: 3,
    title: '废物利用',
    levelTitle: '猫主子',
    tips: '“富”和“窝”只差一点点#拖出人字。点击猫，依次将猫和人字移动到冂的部分。最后将土字移动到冂',
    winText: '变废为宝，穷窝也能致富！',
    loseText: '谁把我灯关了？',
  },
  winLine: '变废为宝，穷窝也能致富！',
};
