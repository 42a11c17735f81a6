import { say } from '../../../kit/sounds';

export const sounds = {
  ask: say('画完了！再加点啥？', 'man'),
  wrong: say('它要这个干吗？', 'man'),
  painter: say('我手痒，停不下来！', 'man'),
  snake: say('我挺好，别加了！', 'tiny'),
  win: say('鞋真合脚！再见！', 'tiny'),
};
