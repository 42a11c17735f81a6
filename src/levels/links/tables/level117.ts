import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 4 },
  record: { tips: 'BA#label117' },
  look: 'opera',
  host: ['singer', 'boy'],
  kind: 'speakers',
  rules: { seconds: 90, leftClips: 'sound/*_film' },
  title: '听台词连电影',
  levelTitle: '听声连电影',
  task: '听一句台词，\n这是什么片？',
  refusals: ['进错放映厅啦！', '观众喊退票啦！', '这片子串台了！'],
  winText: '你肯定没少看电影',
  loseText: '等着，我下辈子再来！',
  flies: ['popcorn', 'clapper-board', 'ticket'],
  pairs: [
    [spoken('看拳！再看我这一脚！', 'hero'), '武打片', '打到隔壁影院啦！', 'martial-arts-uniform'],
    [spoken('外星人，请系好安全带！', 'robot'), '科幻片', '飞船堵车了！', 'flying-saucer'],
    [spoken('别回头，它在你身后！', 'ghost'), '恐怖片', '我捂着眼看！', 'ghost'],
    [spoken('下雨了，我送你回家吧！', 'man'), '爱情片', '伞就一把！', 'umbrella'],
    [spoken('炮弹来啦，快趴下！', 'boy'), '战争片', '嗨，放鞭炮呢！', 'firecracker'],
    [spoken('指纹对上了，凶手是你！', 'man'), '侦探片', '不是我！', 'detective'],
    [spoken('皇上驾到！', 'tiny'), '古装片', '跪得膝盖疼！', 'crown'],
    [spoken('我是胡萝卜，别吃我！', 'girl'), '动画片', '兔子：晚了！', 'rabbit-face'],
    [spoken('火山喷啦，大家快跑！', 'woman'), '灾难片', '爆米花别掉！', 'volcano'],
    [spoken('哎哟，谁扔的香蕉皮？', 'pig'), '喜剧片', '哈哈哈，是我！', 'banana'],
  ],
};
