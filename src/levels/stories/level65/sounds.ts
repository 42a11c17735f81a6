import { noise, type Sound, say } from '../../../kit/sounds';

const man = (text: string): Sound => say(text, 'man');
const bull = (text: string): Sound => say(text, 'demon');
const sheep = (text: string): Sound => say(text, 'tiny');

export const sounds: Record<string, Sound> = {
  broken: man('羊圈破了，没木头！'),
  red: bull('谁穿红，我顶谁！'),
  careful: man('别惹牛！我穿着红的！'),
  stares: man('牛干嘛盯着我裤衩？'),
  peeks: sheep('咦，那儿有个洞！'),
  slips: man('哎，别拽我裤衩！'),
  luchukucha: noise('slide-down'),
  chekucha: man('我的本命红裤衩！'),
  bare: man('幸好里面还有一条！'),
  unworn: bull('没人穿？顶着没劲！'),
  home: man('别！那是我家！'),
  taunt: bull('红的！往哪儿跑？'),
  yangdaikuzi: sheep('谁把我灯关了？'),
  ready: bull('红的！拍我一下就冲！'),
  yangjiao: noise('baa'),
  hole: sheep('洞还在，再见！'),
  yangpaoren: noise('gallop'),
  xiuyangjuan: noise('hammer'),
  mend: man('我先钉两下！'),
  niujiao: noise('moo'),
  niuzhuang: noise('hit'),
  peoplejiao: man('我穿的是红的！'),
  alive: sheep('活的可不当木头！'),
  patch: man('布？牛一顶就破！'),
  zhuangsiyang: noise('crash'),
  wood: man('咦？这不就是木头？'),
  where: man('羊撞的洞，羊来补！'),
  pinyangjuan: noise('thud'),
  yangjuanxiuhao: noise('ta-da'),
  firm: man('补得真牢！'),
  guard: sheep('行，我来看门！'),
};
