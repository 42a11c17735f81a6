import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 26, normal: 54 },
  record: { levelType: 1 },
  look: 'laundry',
  rules: { seconds: 50, timer: 'label' },
  title: '听上半句，连下半句',
  levelTitle: '老话接一接',
  task: '老话说一半，\n你接另一半！',
  refusals: ['老话可不敢乱讲！', '奶奶的拐杖举起来了！', '听清楚再接嘛！'],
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
  winText: '接得这么快，奶奶都点头！',
  pairs: [
    [spoken('姜还是', 'grandma'), '老的辣', '辣得我流泪！', 'ginger-root'],
    [spoken('远亲', 'grandma'), '不如近邻', '隔壁饺子熟啦！', 'dumpling'],
    [spoken('跑得了和尚', 'man'), '跑不了庙', '庙没长腿！', 'person-running'],
    [spoken('三个臭皮匠', 'man'), '顶个诸葛亮', '还差一个人！', 'mans-shoe'],
    [spoken('不听老人言', 'grandpa'), '吃亏在眼前', '我早说过吧！', 'ear'],
    [spoken('心急', 'woman'), '吃不了热豆腐', '烫！烫！烫！', 'pot-of-food'],
    [spoken('路遥', 'man'), '知马力', '马说：歇会儿！', 'horse'],
    [spoken('饭后百步走', 'grandpa'), '活到九十九', '到冰箱不算！', 'running-shoe'],
  ],
};
