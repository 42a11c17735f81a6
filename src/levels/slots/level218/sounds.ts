import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ask: say('看表演，猜成语！', 'hero'),
  lost: say('再看一遍？', 'hero'),
  order: say('字都对，换换顺序！', 'hero'),
  'sound/1': noise('rooster'),
  'sound/1_1': noise('bark'),
  'sound/2': say('天就这么大呀！', 'tiny'),
  'sound/3': noise('growl'),
  'sound/4': noise('pop'),
  'sound/5': noise('snore'),
  bow: noise('applause'),
  // What the host says when the saying is found
  found1: say('快拦住它们！', 'hero'),
  found2: say('出来吧，天大着呢！', 'hero'),
  found3: say('尾巴是借来的！', 'hero'),
  found4: say('买鞋花了不少钱！', 'hero'),
  found5: say('嘘，他还在等！', 'hero'),
  hint1: say('鸡在飞，狗在跳！', 'hero'),
  hint2: say('青蛙住在井底！', 'hero'),
  hint3: say('头是虎，尾是蛇！', 'hero'),
  hint4: say('蛇哪来的脚呀？', 'hero'),
  hint5: say('守着树桩等兔子！', 'hero'),
};
