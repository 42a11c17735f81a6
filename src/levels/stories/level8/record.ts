import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 10 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_8',
    level: '8',
    levelType: 3,
    title: '生病了看大夫',
    levelTitle: '求医',
    tips: '锦旗上的“春”缺三横，“仁”缺两横#把针拖到大字上两次，再把大和夫里的人，都拖到下面去',
    winText: '先扎大夫，果然妙手回春！',
    loseText: '大夫扎成了刺猬，谁来看病？',
  },
  winLine: '先扎大夫，果然妙手回春！',
  loseLine: '大夫扎成了刺猬，谁来看病？',
};
