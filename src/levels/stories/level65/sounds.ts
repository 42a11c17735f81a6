/*
 * Gives each sound name either a spoken line or a noise. The helpers fix the voice, and their
 * voice names are the ones the scene hands to speaks for its man, bull and sheep.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

const man = (text: string): Sound => say(text, 'man');
const bull = (text: string): Sound => say(text, 'demon');
/**
 * The scene gives this voice to the node called mouth, not to either sheep.
 */
const sheep = (text: string): Sound => say(text, 'tiny');

export const sounds = inSoundFolder({
  broken: man('羊圈破了，没木头！'),
  luchukucha: noise('slide-down'),
  chekucha: man('我的本命红裤衩！'),
  bare: man('幸好里面还有一条！'),
  home: man('别！那是我家！'),
  taunt: bull('哼！我不穿裤衩！'),
  yangdaikuzi: sheep('谁把我灯关了？'),
  yangjiao: noise('baa'),
  hole: sheep('洞还在，再见！'),
  yangpaoren: noise('gallop'),
  xiuyangjuan: noise('hammer'),
  mend: man('我先钉两下！'),
  niujiao: noise('moo'),
  niuzhuang: noise('hit'),
  peoplejiao: man('招谁惹谁啦！'),
  alive: sheep('哎哟，别拽我！'),
  patch: man('布？一扯就破！'),
  zhuangsiyang: noise('crash'),
  pinyangjuan: noise('thud'),
  yangjuanxiuhao: noise('ta-da'),
});
