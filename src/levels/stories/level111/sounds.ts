/*
 * Gives each sound of the level a name: noises for what things do, and spoken lines for the monk,
 * the fish and the cat.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * These voices are the ones scene.ts passes to speaks: 'boy' for the monk, 'tiny' for the fish,
 * both inside muyu and as yu.
 */
const monk = (text: string): Sound => say(text, 'boy');
const fish = (text: string): Sound => say(text, 'tiny');

export const sounds = inSoundFolder({
  clickMuYu: noise('knock'),
  openMuYu: noise('pop'),
  yuChuXian: noise('slide-up'),
  yuTiaoHe: noise('whoosh'),
  luoshui: noise('splash'),
  shuzhi_999: noise('magic'),
  gongdeMax: noise('big-bell'),
  thud: noise('cork'),
  dark: monk('天怎么黑了？'),
  goal: monk('几时才圆满啊？'),
  missing: monk('还差好多好多呢……'),
  sigh: monk('我敲了三年了。'),
  vegetarian: monk('出家人不吃鱼！'),
  moved: monk('我三年才敲八百！'),
  ouch: fish('哎哟！谁敲我头？'),
  dizzy: fish('头上全是星星……'),
  really: fish('你还真敲啊？！'),
  half: fish('一半了？我先晕会儿。'),
  nearly: fish('服了，敲吧敲吧！'),
  water: fish('憋死我啦！水！水！'),
  thanks: fish('自由啦！谢谢恩人！'),
  headache: say('喵！敲得我头疼！', 'cat'),
  mine: say('喵！放我嘴里也行！', 'cat'),
  gone: say('喵……我的午饭。', 'cat'),
});
