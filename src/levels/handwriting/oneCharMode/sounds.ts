import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  win1: noise('ta-da'),
  lose: noise('paper'),
  brush: noise('brush', { volume: 0.35 }),
  ask: say('就差一笔！', 'grandpa'),
  good: say('好字！快交卷！', 'grandpa'),
  up: say('笔画对了，往上点！', 'grandpa'),
  down: say('笔画对了，往下点！', 'grandpa'),
  left: say('笔画对了，往左点！', 'grandpa'),
  right: say('笔画对了，往右点！', 'grandpa'),
  stroke: say('地方对了，换一笔！', 'grandpa'),
  also: say('也对！再变一个！', 'grandpa'),
  wrong: say('这是什么字呀？', 'grandpa'),
  giggle: noise('giggle', { speed: 1.5 }),
  alive: say('字、字活了！', 'grandpa'),
  eat: say('会跑？能吃吗？', 'cat'),
  paw: say('我只会按爪印！', 'cat'),
};
