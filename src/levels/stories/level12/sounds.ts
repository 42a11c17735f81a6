/*
 * Gives level 12 its voices and noises; code asks for them by key, so thirthty and grouve keep
 * their spelling.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  broke: noise('crumble'),
  xiao: say('太阳，我来啦！', 'hero'),
  high: say('太阳太高啦！', 'hero'),
  far: say('水泼不到太阳！', 'hero'),
  climb: noise('climb'),
  grouve: noise('grow'),
  water: noise('splash'),
  drink: noise('gulp'),
  thirthty: say('还是好渴……', 'hero'),
  die: say('我……躺一会儿。', 'hero'),
  jiaoshui: noise('pour'),
};
