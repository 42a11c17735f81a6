import type { Quiz } from '../types';

/** A panda asks about its kind and others. */
export const table: Quiz = {
  name: 'Level_48',
  title: '快速答题：动物说实话',
  levelTitle: '快速答题4',
  tip: '名字会骗人，样子不会',
  winText: '大熊猫：奖你一根竹子！',
  loseText: '动物们都笑了！',
  backdrop: 'bamboo-forest',
  host: { who: 'sitting-panda', voice: 'boy', size: 250 },
  opens: '猜猜我姓什么？',
  way: 'quick',
  questions: [
    '大熊猫是猫吗？ | 是 | *不是 → 我姓熊，名猫！',
    '哪头“牛”不会耕田？ | 水牛 | *蜗牛 → 它忙着背房子！',
    '海马怎么赶路？ | 跑 | *游 → 站着游，真神气！',
    '壁虎断了尾巴，怎么办？ | *再长一条 → 我也想换条长的！ | 用胶水粘',
    '蜘蛛有几条腿？ | *八条 | 六条',
  ],
};
