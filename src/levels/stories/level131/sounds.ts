/*
 * Maps the names of the level's sounds to noises and spoken lines, all passed through
 * inSoundFolder.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * The same voice that the scene gives to luo.
 */
const he = (text: string): Sound => say(text, 'man');
/**
 * The scene gives this voice to the rooster ji.
 */
const rooster = (text: string): Sound => say(text, 'tiny');

/**
 * The laugh about the false phoenix has the voice hero, which in the scene belongs to yuan.
 */
export const sounds = inSoundFolder({
  zishen: noise('appear'),
  zhujueshow: he('我来啦！就我一个？'),
  shenHou: he('没有宴，吃空气呀？'),
  fuyan: noise('magic'),
  yanShow: rooster('看什么？我不是菜！'),
  yanHou: he('衣服太土，换新装！'),
  jimao: noise('sparkle'),
  jimaozhuang: he('哼，帅给谁看呢？'),
  jimaozhuangHou: he('椅子空着，叫同窗！'),
  chuxian1: he('咦，老同桌？'),
  chuxian2: he('你也来了？'),
  chuxian3: noise('gasp'),
  doushitongxue: he('哼！我可是凤凰！'),
  doushitongxueHou: he('头上就差一根毛！'),
  bianjimao: noise('ta-da'),
  jijiao: rooster('我的毛！'),
  zhuangjimao: say('噗，假凤凰！', 'hero'),
  laughs: noise('laugh'),
  earlyYan: he('菜还没熟呢！'),
  earlyZhuang: he('现在换？多难为情！'),
  earlyTong: he('先别叫人！'),
});
