import { noise, say } from '../../../kit/sounds';

export const sounds = {
  arrive: noise('ding'),
  tz: noise('wobble'),
  sz: noise('rope'),
  off: noise('pop'),
  want: say('腿软，想坐电梯！', 'man'),
  afraid: say('绳梯？太晃了！', 'man'),
  more: say('绳上还多一块！', 'man'),
  pull: say('使劲往外拽！', 'man'),
  tied: say('电还绑在绳里！', 'man'),
  beside: say('梯放到电旁边！', 'man'),
  press: say('电梯！快按！', 'man'),
  full: say('哎哟，我的腰！', 'man'),
  win: say('还是电梯舒服！', 'man'),
};
