/*
 * Gives each sound key of level 5 a noise or a line, and all its lines are in the voice of the
 * man.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * Two keys serve twice: `burn` sounds for the lit fire and for the burning man, `hot` for a touch
 * of the fire and 3 seconds into the burning.
 */
export const sounds: Record<string, Sound> = {
  hot: say('烫烫烫烫烫！', 'tiny'),
  broke: noise('shatter'),
  hungry: say('饿！想吃火锅！', 'tiny'),
  plum: say('梅花？看看又不饱！', 'tiny'),
  burn: noise('ignite'),
  zhu: noise('bubble'),
  rink: say('冬天就得吃火锅！', 'tiny'),
  eat: noise('slurp'),
  zaguo: noise('pan'),
  inside: say('别敲，锅里有人！', 'tiny'),
  out: say('出来啦！', 'tiny'),
  dont: say('别烤我！', 'tiny'),
  raw: say('喝西北风？不干！', 'tiny'),
  crackle: noise('fire', { volume: 0.6 }),
};
