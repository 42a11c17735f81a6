import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ask: say('看表演，猜成语！', 'hero'),
  lost: say('再看一遍？', 'hero'),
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
};
