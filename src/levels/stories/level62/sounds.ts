/*
 * Gives level62 its sounds by key, spoken lines with a voice and noises without. The four click
 * keys are put together from a name at run time, so a search for the full key misses that use.
 */
import { inSoundFolder, noise, say } from '../../../kit/sounds';

/**
 * The digits are no playing order: BaGu2 is heard before BaGu.
 */
export const sounds = inSoundFolder({
  mine: say('这村归我管！', 'demon'),
  clickBar: say('一个一个来！', 'demon'),
  clickShen: say('他占我菜地！', 'woman'),
  clickGu: say('谁来治治他？', 'girl'),
  clickNai: say('他偷我家的鸡！', 'grandma'),
  BaShen: noise('whoosh'),
  BaShen2: noise('hit'),
  ouch: say('哎哟！他拳头真硬！', 'woman'),
  BaGu: say('就这胆子？', 'demon'),
  BaGu2: say('哇！别过来！', 'girl'),
  BaQiang: noise('swish'),
  BaNai0: say('鸡蛋？归我了！', 'demon'),
  BaNai: say('我的蛋！', 'grandma'),
  Fl: noise('merge'),
  changeFl: say('妇女，联手！', 'woman'),
  flMove: noise('boing'),
  flKick: noise('shatter'),
  afraid: say('三、三个一起？', 'demon'),
});
