/*
 * Gives the sounds that level24 and dragWoDian ask for a noise or a spoken line. The second word
 * of say names the speaker, as speaks does in the scene: Wo is the boy, Ga the hero.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  how: say('有狗！我怎么过桥？', 'boy'),
  goose: say('我加鸟是鹅！鹅鹅鹅！', 'boy'),
  clickYa: noise('quack'),
  stop: say('别嘎了！头疼！', 'dog'),
  gaZiShow: noise('appear'),
  called: say('嘎！谁叫我？', 'hero'),
  gaZi: say('嘎！都让一让！', 'hero'),
  gaMove: noise('quack', { speed: 0.7 }),
  gouDog: noise('gulp'),
  cosy: say('咦？口里挺暖和！', 'dog'),
  woMove: say('谢谢鸭哥！', 'boy'),
  over: say('嘎嘎好使！', 'boy'),
  clickRen: say('那我自己冲过去！', 'boy'),
  stone: say('这一点是石头！', 'boy'),
  take: say('看我的石头！', 'boy'),
  gouCj: noise('whimper'),
  angry: say('谁？谁扔的？', 'dog'),
  dogShoot: noise('bark'),
  bit: noise('bite'),
  woCj: say('哎哟！我的屁股！', 'boy'),
};
