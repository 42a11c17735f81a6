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
  winText: '接得这么快，奶奶都点头！',
  pairs: [
    [spoken('姜还是', 'grandma'), '老的辣', '辣得我流泪！'],
    [spoken('远亲', 'grandma'), '不如近邻', '隔壁饺子熟啦！'],
    [spoken('跑得了和尚', 'man'), '跑不了庙', '庙没长腿！'],
    [spoken('三个臭皮匠', 'man'), '顶个诸葛亮', '还差一个人！'],
    [spoken('不听老人言', 'grandpa'), '吃亏在眼前', '我早说过吧！'],
    [spoken('心急', 'woman'), '吃不了热豆腐', '烫！烫！烫！'],
    [spoken('路遥', 'man'), '知马力', '马说：歇会儿！'],
    [spoken('饭后百步走', 'grandpa'), '活到九十九', '到冰箱不算！'],
  ],
};
