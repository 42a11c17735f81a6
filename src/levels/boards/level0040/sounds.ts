/*
 * Gives the three heroes their voices and lists the level's sounds, noises as well as spoken
 * lines. A key is the path below the level's name, as clip() builds it: clip('giggles') asks for
 * level40/sound/giggles.
 */
import { noise, type Sound, say, type Voice } from '../../../kit/sounds';

/** What each of the heroes says for himself. */
export const voices: Voice[] = ['hero', 'grandpa', 'ghost'];

/**
 * The numbers in the keys count in two ways: wave1 to wave4 start at 1, since opens() adds 1 to
 * nowHideSeekNum, while 0_result to 2_result start at 0 and are spoken in the order of voices.
 */
export const sounds: Record<string, Sound> = {
  'sound/wavechange': noise('whoosh'),
  'sound/countdown': noise('clock-tick'),
  'sound/countdown1': noise('gong'),
  // What they say to each wave.
  'sound/wave1': say('曹操来了，快躲！', 'hero'),
  'sound/wave2': say('影子太矮啦！', 'ghost'),
  'sound/wave3': say('他怎么又来了！', 'grandpa'),
  'sound/wave4': say('关某不想躲了！', 'grandpa'),
  'sound/0_change0': noise('boing'),
  'sound/0_change1': noise('slide-up'),
  'sound/1_change0': noise('swish'),
  'sound/1_change1': noise('sword'),
  'sound/2_change0': noise('spring'),
  'sound/2_change1': noise('slide-down'),
  'sound/wave2power0': noise('fight'),
  'sound/wave2power1': say('大哥，这下矮了！', 'hero'),
  'sound/meow': say('喵，我不说。', 'cat'),
  // The seeker.
  'sound/findperson': say('咦？没有人啊！', 'man'),
  'sound/tamo_find_0': say('胡子露出来啦！', 'man'),
  'sound/tamo_find_1': say('脸红得像灯笼！', 'man'),
  'sound/tamo_find_2': say('大耳朵露馅啦！', 'man'),
  'sound/giggles': noise('giggle'),
  'sound/laughs': noise('evil-laugh'),
  'sound/tamo_find_wenhao': say('这像……真像！', 'man'),
  'sound/0_result': say('哇呀呀，不算！', 'hero'),
  'sound/1_result': say('关某大意了！', 'grandpa'),
  'sound/2_result': say('呜呜，再来！', 'ghost'),
};
