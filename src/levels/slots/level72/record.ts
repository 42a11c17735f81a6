import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_72',
    level: '72_1',
    levelType: 1,
    title: '把这句成语补完整',
    levelTitle: '各说各话',
    tips: '它俩聊了半天，谁也没听懂谁#鸡、鸭、说话的人',
    winText: '聊得真开心，一句没懂',
    loseText: '再想想？',
  },
  winLine: '鸡：咕咕？\n鸭：对对对，今天星期三！',
};
