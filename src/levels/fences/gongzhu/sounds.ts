import { noise, say } from '../../../kit/sounds';
import { common } from '../sounds';

export const sounds = {
  ...common,
  eat: noise('munch'),
  lose: noise('howl'),
  win1: noise('baa'),
  no: noise('whimper'),
  LANG: say('今晚吃羊！', 'demon'),
  onBridge: say('桥上不行，桥头可以！', 'tiny'),
  opens: say('快拦住狼！', 'tiny'),
  YANG: say('快拦住狼！', 'tiny'),
  cheers: say('来追我呀！', 'tiny'),
  gloats: say('嗝，真香！', 'demon'),
};
