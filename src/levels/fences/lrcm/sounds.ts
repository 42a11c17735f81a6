import { noise, say } from '../../../kit/sounds';
import { common } from '../sounds';

export const sounds = {
  ...common,
  eat: noise('munch'),
  lose: noise('whimper'),
  win1: noise('baa'),
  no: noise('whimper'),
  onBridge: say('桥上不行，桥头可以！', 'tiny'),
  opens: say('我要吃白菜！', 'tiny'),
  YANG: say('我要吃白菜！', 'tiny'),
  LANG: say('我要吃羊！', 'demon'),
  LIEREN: say('狼在哪儿？', 'man'),
  cheers: say('真脆！', 'tiny'),
  gloats: say('抓到啦！', 'demon'),
  netted: say('逮到狼了！', 'man'),
  starves: say('好饿呀……', 'tiny'),
};
