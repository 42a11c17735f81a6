/*
 * Provides a round that matches animal cries with the animals, using heard on the left and icon on
 * the right.
 */
import { heard, icon } from '../sides';
import type { LinkData } from '../types';

/**
 * A clip name doesn't fix the answer: 'snore' belongs to '小猪' here but to '睡着' in level139. The
 * picture comes from icon, so the remark closes the row.
 */
export const table: LinkData = {
  places: { fklyl: 25, normal: 53, rmhj: 1 },
  record: { levelType: 1 },
  look: 'yarn',
  kind: 'riddles',
  rules: { leftClips: 'sound/left/*', highlight: 'shift' },
  title: '搞笑声音连线',
  levelTitle: '动物叫声连线',
  task: '喵！这是谁在叫？',
  refusals: ['喵？耳朵借我看看！', '它们吵起来啦！', '猫都听得懂！'],
  winText: '动物园里，就你听得懂！',
  loseText: '灯一关，它们全睡了',
  pairs: [
    [heard('moo', '哞——'), icon('cow', '奶牛'), '牛气冲天！'],
    [heard('rooster', '喔喔喔！'), icon('rooster', '公鸡'), '天亮啦，起床！'],
    [heard('quack', '嘎嘎！'), icon('duck', '鸭子'), '排好队，过河！'],
    [heard('baa', '咩——'), icon('ewe', '绵羊'), '数羊，越数越困！'],
    [heard('croak', '呱呱！'), icon('frog', '青蛙'), '井底也有信号！'],
    [heard('neigh', '咴咴！'), icon('horse', '马'), '马上到，马上到！'],
    [heard('snore', '呼噜噜……'), icon('pig', '小猪'), '它还没起床！'],
  ],
};
