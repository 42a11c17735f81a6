import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 26, normal: 54 },
  record: { levelType: 1 },
  look: 'laundry',
  host: ['grandma', 'grandma'],
  rules: { seconds: 50, praise: 'inTurn', timer: 'label' },
  title: '听上半句，连下半句',
  levelTitle: '老话接一接',
  task: '接上一句老话，\n奶奶喂你一口！',
  refusals: ['接错了？是饿的吧！', '先吃口饭，再想！', '老话可不敢乱讲！'],
  nearly: {
    心急老的辣: '急得咬了口辣椒！',
    跑得了和尚不如近邻: '和尚搬你隔壁了？',
    姜还是顶个诸葛亮: '姜也会算命？',
    饭后百步走跑不了庙: '一百步就走到庙了？',
    路遥不如近邻: '是远，可不是这句！',
    路遥活到九十九: '走到九十九才到？',
    远亲知马力: '骑马来看你啦？',
    不听老人言吃不了热豆腐: '不听话，就不给吃？',
  },
  winText: '奶奶说：你还是太瘦！',
  flies: ['cooked-rice', 'dumpling', 'poultry-leg', 'red-apple'],
  pairs: [
    [spoken('姜还是', 'grandma'), '老的辣', '对啦，吃块糖！', 'candy'],
    [spoken('远亲', 'grandma'), '不如近邻', '再来个饺子！', 'dumpling'],
    [spoken('跑得了和尚', 'man'), '跑不了庙', '太瘦了，啃鸡腿！', 'poultry-leg'],
    [spoken('三个臭皮匠', 'man'), '顶个诸葛亮', '汤也喝光！', 'pot-of-food'],
    [spoken('不听老人言', 'grandpa'), '吃亏在眼前', '别停，还有鱼！', 'fish'],
    [spoken('心急', 'woman'), '吃不了热豆腐', '苹果削好了！', 'red-apple'],
    [spoken('路遥', 'man'), '知马力', '撑了？走一百步！', 'running-shoe'],
    [spoken('饭后百步走', 'grandpa'), '活到九十九', '走完，再吃一碗！', 'cooked-rice'],
  ],
};
