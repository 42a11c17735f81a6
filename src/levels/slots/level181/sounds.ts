import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ask: say('前六名，上来领奖！', 'grandpa'),
  hint: say('鼠坐牛背，一跳第一！', 'grandpa'),
  snore: say('呼噜……别叫我……', 'cat'),
  party: noise('ta-da'),
  thanks: say('十二生肖，就这么定！', 'grandpa'),
  late: say('喵？比赛几点开始？', 'cat'),
  slept: say('它跑了吗？它在睡！', 'grandpa'),
  mixed: say('乱了乱了！重跑！', 'grandpa'),
};
