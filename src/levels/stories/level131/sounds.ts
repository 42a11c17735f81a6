import { noise, type Sound, say } from '../../../kit/sounds';

const he = (text: string): Sound => say(text, 'man');
const rooster = (text: string): Sound => say(text, 'tiny');

export const sounds: Record<string, Sound> = {
  askShen: he('只身赴宴……身呢？'),
  zishen: noise('appear'),
  zhujueshow: he('我来啦！就我一个？'),
  shenHou: he('没有宴，吃空气呀？'),
  fuyan: noise('magic'),
  yanShow: rooster('看什么？我不是菜！'),
  yanHou: he('衣服太土，换新装！'),
  jimao: noise('sparkle'),
  jimaozhuang: he('哼，帅给谁看呢？'),
  jimaozhuangHou: he('椅子空着，叫同窗！'),
  twoChairs: he('才来一个？接着叫！'),
  oneChair: he('就差一位，开饭啦！'),
  chuxian1: say('老同桌，还我橡皮！', 'woman'),
  chuxian2: say('施主，你借我抄过。', 'grandpa'),
  chuxian3: say('哈哈，你还怕打针吗？', 'hero'),
  pop: noise('pop'),
  doushitongxue: he('哼！我可是凤凰！'),
  doushitongxueHou: he('头上就差一根毛！'),
  pluck: noise('squeak'),
  bianjimao: noise('ta-da'),
  phoenix: he('看！我是凤凰！'),
  jijiao: rooster('那是我的毛！'),
  fold: noise('slide-down'),
  zhuangjimao: say('噗，假凤凰！', 'hero'),
  laughs: noise('laugh'),
  earlyYan: he('人还没来，菜会凉！'),
  earlyZhuang: he('先吃，再打扮！'),
  earlyTong: he('我还没穿好，别叫人！'),
  earlyMao: rooster('哎哟！人没齐，别拔！'),
  stay: rooster('喔！拔尾巴那根！'),
};
