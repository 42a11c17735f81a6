import { say } from '../../../kit/sounds';

export const sounds = {
  ask: say('你吃了吗？', 'woman'),
  wrong: say('我不会游泳！', 'man'),
  hen: say('我说东！', 'woman'),
  drake: say('对，西瓜很甜！', 'man'),
  win: say('跟你聊天真累！', 'woman'),
};
