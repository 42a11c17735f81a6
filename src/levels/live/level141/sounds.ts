/*
 * Level 141's voice lines and noises, under the names that its sound method is given.
 */
import { inSoundFolder, noise, say } from '../../../kit/sounds';

export const sounds = inSoundFolder({
  comes: say('刺下来啦！', 'girl'),
  rattle: noise('rattle'),
  safe: say('吓我一跳！', 'girl'),
  out: say('平安出门！', 'girl'),
  clang: noise('clash'),
  beiCi: noise('hit'),
  die: say('哎哟！', 'girl'),
});
