import { noise, say } from '../../../kit/sounds';

export const sounds = {
  enter: noise('pop'),
  envelope: noise('coins'),
  camera: noise('camera'),
  ask: say('叫对了才有红包！', 'girl'),
  lost: say('哎呀，叫错了！', 'girl'),
  'sound/1': say('新年好，长命百岁！', 'girl'),
  'sound/2': say('新年好，越来越美！', 'girl'),
  'sound/3': say('新年好，放鞭炮去！', 'girl'),
  'sound/4': say('新年好，恭喜发财！', 'girl'),
  'sound/5': say('新年好，红包拿来！', 'girl'),
  'sound/6': say('新年好，您哪位呀？', 'girl'),
  'sound/7': say('新年好，开饭吧！', 'girl'),
};
