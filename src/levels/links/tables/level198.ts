import { heard, icon } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 25, normal: 53, rmhj: 1 },
  record: { levelType: 1 },
  look: 'yarn',
  rules: { highlight: 'shift' },
  title: '听叫声，找动物',
  levelTitle: '谁在叫',
  task: '喵！这是谁在叫？',
  refusals: ['喵？耳朵借我看看！', '它们吵起来啦！', '猫都听得懂！'],
  nearly: {
    '嘎嘎！青蛙': '青蛙：我没那么吵！',
    '呱呱！鸭子': '鸭子：我说嘎嘎！',
    '哞——绵羊': '羊感冒了？',
    '咩——奶牛': '牛学羊叫？',
    '呼噜噜……奶牛': '牛站着睡，不打呼！',
    '喔喔喔！鸭子': '鸭子起不了那么早！',
    '咴咴！小猪': '猪跑不了那么快！',
  },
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
