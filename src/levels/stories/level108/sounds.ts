/*
 * Names the level's sounds, spoken lines with their voices and plain noises, and passes the whole
 * table through inSoundFolder.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * Uses the voice 'man', the same one that the nodes liang and liang_1 have in the scene.
 */
const liang = (text: string): Sound => say(text, 'man');

export const sounds = inSoundFolder({
  start: say('说不过他们，就回家！', 'hero'),
  mumble: liang('唔唔！唔唔唔！'),
  dianji_quan: say('嗯，听着呢。', 'hero'),
  jiliguala: noise('drip', { speed: 1.4 }),
  ru1: say('子曰：不行！', 'grandpa'),
  ru2: say('书上可没写！', 'boy'),
  ru3: say('你有证书吗？', 'tiny'),
  ru4: say('成何体统！', 'demon'),
  ru_Jump: noise('boing'),
  liang_die: noise('splash'),
  liang_MaoZi: noise('pop'),
  lachuShe: noise('slide-up'),
  shefachushengyin: liang('听好！第一……'),
  more: liang('……第一百零八！'),
  waves: noise('laser', { volume: 0.5 }),
  ruDie: noise('fall'),
  enough: say('别说了！服了！', 'grandpa'),
});
