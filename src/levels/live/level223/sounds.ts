/*
 * Gives each sound name of the level a spoken line with its voice or a ready-made noise. The keys
 * are what a caller asks for, so they have to stay.
 */
import { inSoundFolder, noise, say } from '../../../kit/sounds';

export const sounds = inSoundFolder({
  opens: say('电脑中毒啦！', 'tiny'),
  thanks: say('谢谢，再来！', 'demon'),
  four: say('一变四啦！', 'demon'),
  tickles: say('嘿嘿，好痒！', 'demon'),
  clean: say('干净啦！', 'tiny'),
  clickBingDu: noise('pop'),
  tiao: noise('boing'),
  tiao_za: noise('hammer'),
  chongci: noise('whoosh'),
  dun_sui: noise('shatter'),
  xiazai: noise('computer-start'),
  xiazai_end: noise('ding'),
  hecheng_start: noise('merge'),
  hecheng_end: noise('surprise'),
  liekai: noise('crack'),
  baozha: noise('explosion'),
});
