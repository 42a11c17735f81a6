/*
 * Data of a grid against the clock in which eight phrases play with family names and fill 7 × 8 =
 * 56 cells.
 */
import { hasty } from '../rules';
import type { GridData } from '../types';

/**
 * The last phrase lists all eight names, so the first seven names stand twice in the grid.
 * `others` holds the sentences with a different name, such as 李姐跑得像只兔 beside the phrase 孙姐跑得像只兔.
 */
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
  others: `
    孙奶奶出手稳赢 李奶奶出手稳赢 周奶奶出手稳赢 吴奶奶出手稳赢 郑姐跑得像只兔 李姐跑得像只兔 周姐跑得像只兔 吴姐跑得像只兔
    孙哥蹲在草里哭 郑哥蹲在草里哭 周哥蹲在草里哭 吴哥蹲在草里哭 孙姨一脸糊涂 李姨一脸糊涂 郑姨一脸糊涂 吴姨一脸糊涂
    孙叔输了不认输 李叔输了不认输 周叔输了不认输 郑叔输了不认输 老钱开局就迷路 老赵专捡小蘑菇
  `,
  grid: `
    李吴郑周姨一脸
    哥叔奶奶出手糊
    蹲输了不认稳涂
    在草赵钱输赢老
    孙里哭孙李周赵
    姐钱专蘑菇吴开
    跑老捡小王郑局
    得像只兔路迷就
  `,
};
