import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  hot: say('烫烫烫烫烫！', 'tiny'),
  broke: noise('shatter'),
  hungry: say('饿！放我出锅！', 'tiny'),
  plum: say('梅花？看看又不饱！', 'tiny'),
  burn: noise('ignite'),
  zhu: noise('bubble'),
  rink: say('冬天就得吃火锅！', 'tiny'),
  eat: noise('slurp'),
  zaguo: noise('pan'),
  inside: say('别敲，锅里有人！', 'tiny'),
  out: say('出来啦！锅怎么凉的？', 'tiny'),
  cold: say('锅是凉的，缺火！', 'tiny'),
  dont: say('别点火！我还在锅里！', 'tiny'),
  raw: say('还没煮呢！', 'tiny'),
  ready: say('开锅啦！往口里送！', 'tiny'),
  heavy: say('锅太重，送我过去！', 'tiny'),
  careful: say('别推，要翻啦！', 'tiny'),
  crackle: noise('fire', { volume: 0.6 }),
};
