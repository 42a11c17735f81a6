import { hasty } from '../rules';
import type { GridData } from '../types';

export const table: GridData = {
  places: { normal: 85, rmhj: 37 },
  record: {
    mode: 0,
    name: 'lv00050',
    level: '50',
    levelType: 1,
    gameAloneBundle: 'level41',
    winText: '百家姓里我最忙',
  },
  rules: hasty,
  theme: '百家姓组队打游戏',
  title: '消除百家姓上分台词',
  levelTitle: '百家姓上分',
  tip: '按百家姓的顺序挨个来',
  hard: [2, 4, 6],
  winText: '老王说：怎么没人叫我？',
  seconds: 100,
  loseText: '百家姓里我最忙',
  voice: 'hero',
  colour: 'purple',
  pictures: ['video-game', 'crossed-swords'],
  answerPicture: 'Img/tips/lv00050answer',
  phrases: `
    老赵开局就迷路 老钱专捡小蘑菇 孙姐跑得像只兔 李哥蹲在草里哭 周姨一脸糊涂
    吴叔输了不认输 郑奶奶出手稳赢 赵钱孙李周吴郑王
  `,
  grid: `
    钱孙李周吴郑王
    赵赵老奶郑跑得
    老开李奶孙姐像
    钱局哥出手稳只
    专就蹲姨一赢兔
    捡迷在周脸糊涂
    小路草吴叔输了
    蘑菇里哭输认不
  `,
};
