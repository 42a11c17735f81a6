import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 32, normal: 23 },
  record: { tips: '特殊处理#label126', loseText: '连线成功，主线任务完成！' },
  differs: { normal: { levelType: 1 } },
  look: 'noodles',
  rules: { gesture: 'fromLeft' },
  title: '听语音连线',
  levelTitle: '咖啡你连不连',
  task: '点喇叭，听清楚，\n再拉到对面！',
  winText: '满脑子都是冲冲冲',
  pairs: [
    [spoken('一口就把你吃下', 'demon'), '一口就把你吃下', '慢点吃，别噎着！'],
    [spoken('一笑嘴巴比她大', 'girl'), '一笑嘴巴比她大', '嘴角到耳朵啦！'],
    [spoken('上一波', 'man'), '上一波', '波浪已经走远了！'],
    [spoken('不多说', 'grandpa'), '不多说', '你已经说了！'],
    [spoken('冲冲冲冲冲', 'tiny'), '冲冲冲冲冲', '刹车！快刹车！'],
    [spoken('来一波', 'woman'), '来一波', '又来一波！'],
    [spoken('看到她你不回家', 'grandma'), '看到她你不回家', '妈妈喊你吃饭！'],
  ],
};
