import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  sick: say('大夫，我头疼！', 'man'),
  flag: say('先把锦旗绣完！', 'hero'),
  missing: say('春缺三横，仁缺两横！', 'man'),
  notMe: say('别扎我，扎大夫！', 'man'),
  patient: say('大夫的横能借走吗？', 'man'),
  zhen: noise('sparkle', { speed: 1.4 }),
  zzV: say('哎哟！长出一横！', 'hero'),
  zzN: say('哎哟！我也长横！', 'grandpa'),
  three: say('三横够啦，拉我下去！', 'hero'),
  meToo: say('也拉我下去歇歇！', 'grandpa'),
  shenyi: say('我俩可是神医！', 'hero'),
  shenyi2: say('扎针？我最怕疼！', 'grandpa'),
  slide: noise('slide-down', { volume: 0.6 }),
  die: noise('fall'),
  full: say('扎成刺猬啦！', 'hero'),
  full2: say('扎成刺猬啦！', 'grandpa'),
  fly: noise('whoosh'),
  done: noise('ta-da'),
  cured: say('一看锦旗，不疼了！', 'man'),
};
