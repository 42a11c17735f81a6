/*
 * Gives level107 its noises and the baby's lines under the names the level plays. Some names are
 * put together while it runs: last1 to last5 from the route, and YanZhi to CaiFu from the look.
 * Route 6 needs no last line, as it wins without `dies`.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * The speaker is the same 'tiny' that scene.ts gives to the node Ying.
 */
const baby = (text: string): Sound => say(text, 'tiny');

export const sounds = inSoundFolder({
  // What the baby cannot keep to itself.
  yanzhi_sound: noise('sparkle'),
  zhili_jiliguala: noise('typing'),
  tizhi_sound: noise('effort'),
  caifu_sound: noise('coins'),
  YanZhi: baby('唉，好看真累。'),
  ZhiLi: baby('叽里咕噜，喝奶！'),
  TiZhi: baby('奶奶，抓紧啦！'),
  CaiFu: baby('钱？哪一屋的钱？'),
  // Gold out of 财.
  clickCaiFu: noise('coin'),
  caiSui: noise('shatter'),
  kejin: noise('cash'),
  ShuZhiTiSheng_999: noise('magic'),
  gold: baby('哇，三个金！'),
  full: baby('这个满啦！'),
  rich: baby('金给财？多此一举！'),
  milk: baby('我喝奶，不吃金！'),
  // The life.
  hello: baby('这次要好好活！'),
  ying_Ku: noise('cry'),
  ying_die: noise('sad-trombone'),
  // Famous last words.
  last1: baby('普普通通，也挺好。'),
  last2: baby('下辈子，丑一点。'),
  last3: baby('我懂了！先有妈！'),
  last4: baby('奶奶说得对。'),
  last5: baby('钱，果然很重。'),
  addLevel: noise('grow'),
  ying_bian_sheng: noise('ta-da'),
});
