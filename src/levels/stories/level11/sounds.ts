import { noise, type Sound, say } from '../../../kit/sounds';

/** 纟 has no name to say aloud but that of silk. */
const pulls = (text: string): Sound => ({
  ...say(text.replace('纟', '丝'), 'man'),
  caption: text,
});

export const sounds: Record<string, Sound> = {
  arrive: noise('ding'),
  tz: noise('wobble'),
  sz: noise('rope'),
  off: noise('pop'),
  want: say('腿软，想坐电梯！', 'man'),
  shaky: say('梯子晃！我要电梯！', 'man'),
  thin: say('绳子细！我要电梯！', 'man'),
  afraid: pulls('绳梯晃！拽掉纟和口！'),
  siOff: pulls('纟掉了？口也多余！'),
  kouOff: pulls('口掉了？纟也多余！'),
  pull: say('使劲往外拽！', 'man'),
  tied: pulls('拽掉纟和口，就是电！'),
  beside: say('梯放到电旁边！', 'man'),
  press: say('电梯！快按！', 'man'),
  full: say('哎哟，我的腰！', 'man'),
  win: say('还是电梯舒服！', 'man'),
};
