/*
 * Sets up a round that completes old sayings, with the first half made by spoken and the second by
 * voiced.
 */
import { spoken, voiced } from '../sides';
import type { LinkData } from '../types';

/**
 * Both halves of a row use the same voice, so change them together. The remarks serve one dish
 * after another, and the last two hang together: '走一百步' comes before '走完，再吃一碗', so keep the rows
 * in order. The key warning is present with the value undefined, which is not the same as leaving
 * it out if rules gets spread over other settings.
 */
export const table: LinkData = {
  places: { fklyl: 26, normal: 54 },
  record: { levelType: 1 },
  look: 'laundry',
  host: ['grandma', 'grandma'],
  kind: 'answers',
  rules: { seconds: 50, timer: 'label', warning: undefined, praise: 'inTurn' },
  title: '听上半句，连下半句',
  levelTitle: '老话接一接',
  task: '接上一句老话，\n奶奶喂你一口！',
  refusals: ['接错了？是饿的吧！', '先吃口饭，再想！', '老话可不敢乱讲！'],
  winText: '奶奶说：你还是太瘦！',
  flies: ['cooked-rice', 'dumpling', 'poultry-leg', 'red-apple'],
  pairs: [
    [spoken('姜还是', 'grandma'), voiced('老的辣', 'grandma'), '对啦，吃块糖！', 'candy'],
    [spoken('远亲', 'grandma'), voiced('不如近邻', 'grandma'), '再来个饺子！', 'dumpling'],
    [spoken('跑得了和尚', 'man'), voiced('跑不了庙', 'man'), '太瘦了，啃鸡腿！', 'poultry-leg'],
    [spoken('三个臭皮匠', 'man'), voiced('顶个诸葛亮', 'man'), '汤也喝光！', 'pot-of-food'],
    [spoken('不听老人言', 'grandpa'), voiced('吃亏在眼前', 'grandpa'), '别停，还有鱼！', 'fish'],
    [spoken('心急', 'woman'), voiced('吃不了热豆腐', 'woman'), '苹果削好了！', 'red-apple'],
    [spoken('路遥', 'man'), voiced('知马力', 'man'), '撑了？走一百步！', 'running-shoe'],
    [
      spoken('饭后百步走', 'grandpa'),
      voiced('活到九十九', 'grandpa'),
      '走完，再吃一碗！',
      'cooked-rice',
    ],
  ],
};
