/*
 * Supplies a round that reunites famous couples from legend and history, using nothing but plain
 * strings for names, remarks and pictures.
 */
import type { LinkData } from '../types';

/**
 * Partners must be unique within the table: '后羿' goes with '嫦娥' and no other row may claim either
 * name, or the answer becomes ambiguous.
 */
export const table: LinkData = {
  places: { fklyl: 17, rmhj: 4 },
  record: { levelType: 1 },
  look: 'matchmaker',
  kind: 'words',
  title: '月老的红线乱了',
  levelTitle: '帮月老牵线',
  task: '红线全乱了！\n谁和谁是一对？',
  refusals: ['红线打死结了！', '月老要加班了！', '强扭的瓜不甜！'],
  winText: '月老说：明天你来上班！',
  loseText: '月老也要睡觉了',
  flies: ['heart-with-arrow', 'yarn', 'briefcase'],
  pairs: [
    ['牛郎', '织女', '喜鹊，搭桥！', 'bird'],
    ['许仙', '白娘子', '伞记得还！', 'umbrella'],
    ['后羿', '嫦娥', '月亮有点远！', 'full-moon'],
    ['梁山伯', '祝英台', '变蝴蝶啦！', 'butterfly'],
    ['董永', '七仙女', '树来做媒！', 'deciduous-tree'],
    ['项羽', '虞姬', '霸王也脸红！', 'crossed-swords'],
    ['范蠡', '西施', '划船去太湖！', 'canoe'],
    ['猪八戒', '高小姐', '师父，我不取经了！', 'pig-face'],
  ],
};
