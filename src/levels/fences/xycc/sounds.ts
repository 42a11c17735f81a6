import { noise, say } from '../../../kit/sounds';
import { common } from '../sounds';

export const sounds = {
  ...common,
  eat: noise('munch'),
  falls: noise('fall'),
  lose: noise('howl'),
  win1: noise('baa'),
  no: noise('whimper'),
  onBridge: say('桥上不行，桥头可以！', 'tiny'),
  opens: say('两棵都是我的！', 'tiny'),
  YANG: say('两棵都是我的！', 'tiny'),
  LANG: say('羊在对岸！', 'demon'),
  cheers: say('吃饱啦！', 'tiny'),
  starves: say('好饿呀……', 'tiny'),
  walked: say('过桥不收钱！', 'demon'),
  gloats: say('坐船真快！', 'demon'),
};
