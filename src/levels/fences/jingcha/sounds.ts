import { noise, say } from '../../../kit/sounds';
import { common } from '../sounds';

export const sounds = {
  ...common,
  begins: noise('whistle'),
  drives: noise('engine'),
  lose: noise('car-horn'),
  win1: noise('siren'),
  no: noise('gasp'),
  away: say('我要溜啦！', 'boy'),
  stop: say('站住！', 'hero'),
  cheers: say('哪里跑！', 'hero'),
  gloats: say('又让他跑了！', 'hero'),
};
