import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 17, rmhj: 4 },
  record: { levelType: 1 },
  look: 'matchmaker',
  rules: { seconds: 45 },
  title: '月老的红线乱了',
  levelTitle: '帮月老牵线',
  task: '红线全乱了！\n谁和谁是一对？',
  winText: '月老说：明天你来上班！',
  loseText: '月老也要睡觉了',
  pairs: [
    ['牛郎', '织女', '喜鹊，搭桥！'],
    ['许仙', '白娘子', '伞记得还！'],
    ['后羿', '嫦娥', '月亮有点远！'],
    ['梁山伯', '祝英台', '变蝴蝶啦！'],
    ['董永', '七仙女', '树来做媒！'],
    ['项羽', '虞姬', '霸王也脸红！'],
    ['范蠡', '西施', '划船去西湖！'],
    ['猪八戒', '高小姐', '师父，我不取经了！'],
  ],
};
