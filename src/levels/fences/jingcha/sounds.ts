import { noise, say } from '../../../kit/sounds';
import { common } from '../sounds';

export const sounds = {
  ...common,
  begins: noise('whistle'),
  drives: noise('engine'),
  lose: noise('car-horn'),
  win1: noise('siren'),
  no: noise('gasp'),
  onBridge: say('桥上不行，桥头可以！', 'hero'),
  opens: say('我要溜啦！', 'boy'),
  YANG: say('我要溜啦！', 'boy'),
  LANG: say('站住！', 'hero'),
  cheers: say('哪里跑！', 'hero'),
  gloats: say('又让他跑了！', 'hero'),
};
