import { noise, say } from '../../../kit/sounds';

export const sounds = {
  broke: noise('crumble'),
  xiao: say('太阳，我来啦！', 'hero'),
  high: say('太阳太高啦！', 'hero'),
  dry: say('田里好渴呀！', 'grandma'),
  more: say('再来三点水！', 'grandma'),
  taller: say('苗再高点就好！', 'hero'),
  little: say('这点水不够喝！', 'hero'),
  far: say('水泼不到太阳！', 'hero'),
  ready: say('这能爬上天！', 'hero'),
  climb: noise('climb'),
  grouve: noise('grow'),
  water: noise('splash'),
  drink: noise('gulp'),
  thirthty: say('还是好渴……', 'hero'),
  die: say('我……躺一会儿。', 'hero'),
  jiaoshui: noise('pour'),
};
