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
    tips: '“富”和“窝”只差一点点#拖出人字，点醒猫，先把猫、再把人拖到冂里，最后把土也拖进去',
    winText: '变废为宝，穷窝也能致富！',
    loseText: '猫主子生气了，后果很严重！',
  },
  winLine: '变废为宝，穷窝也能致富！',
  loseLine: '猫主子只想进窝，别老烦它！',
};
