/*
 * Names what is heard in the level. The table sides in level8 picks zzV and full for Da, zzN and
 * full2 for Fu.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  sick: say('大夫，我头疼！', 'man'),
  flag: say('先把锦旗绣完！', 'hero'),
  zhen: noise('sparkle', { speed: 1.4 }),
  zzV: say('哎哟！长出一横！', 'hero'),
  zzN: say('哎哟！我也长横！', 'grandpa'),
  shenyi: say('我俩可是神医！', 'hero'),
  slide: noise('slide-down', { volume: 0.6 }),
  die: noise('fall'),
  full: say('扎成刺猬啦！', 'hero'),
  full2: say('扎成刺猬啦！', 'grandpa'),
  fly: noise('whoosh'),
  done: noise('ta-da'),
  cured: say('一看锦旗，不疼了！', 'man'),
};
