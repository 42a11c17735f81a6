/*
 * Supplies a round of spoken character riddles whose answers are single characters, with a further
 * hint passed to spoken as its third argument.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * The riddle describes the shape and the extra hint the meaning: '小' above '大' gives '尖', and
 * '铅笔头的样子' points to the same answer. A new row should let both lead to one character.
 */
export const table: LinkData = {
  places: { fklyl: 12 },
  record: { tips: '囧#label161' },
  look: 'matchmaker',
  place: 'lantern-street',
  kind: 'clues',
  rules: { opening: 'sound/startPlay' },
  title: '听灯谜，猜汉字',
  levelTitle: '听灯谜猜字',
  task: '灯谜说的是啥字？',
  refusals: ['灯笼晃了晃：不是！', '谜底跑隔壁啦！'],
  winText: '灯谜全猜中，灯笼归你！',
  loseText: '灯笼灭了，明年再来',
  flies: ['red-paper-lantern', 'glowing-star'],
  pairs: [
    [spoken('上面小，下面大', 'man', '铅笔头的样子'), '尖', '扎手，小心！', 'pencil'],
    [spoken('太阳和月亮在一起', 'woman', '一点也不暗'), '明', '亮堂堂！', 'sun-with-face'],
    [spoken('一个人靠着大树', 'grandpa', '他不干活啦'), '休', '累了，歇会儿！', 'deciduous-tree'],
    [spoken('小小的土', 'boy', '扫地时会飞起来'), '尘', '阿嚏！', 'broom'],
    [spoken('门里有个人', 'man', '打雷之前先看见'), '闪', '轰隆隆！', 'high-voltage'],
    [spoken('门里有只耳朵', 'woman', '鼻子也会这么做'), '闻', '谁在偷听？', 'nose'],
    [spoken('人关在方框里', 'hero', '他出不来了'), '囚', '放我出去！', 'locked'],
    [spoken('牛没了尾巴，下面张嘴', 'boy', '有事快去说'), '告', '我要告诉妈妈！', 'ox'],
  ],
};
