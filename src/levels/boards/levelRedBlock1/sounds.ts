/*
 * Maps the sound names of this board to noises and spoken lines, and adds a request to give up the
 * seat for each phrase, keyed by the phrase itself.
 */
import { noise, type Sound, say } from '../../../kit/sounds';
import { phrases } from './layouts';

export const sounds: Record<string, Sound> = {
  wordkey: noise('click'),
  Warn: noise('thud', { volume: 0.7 }),
  redBlockWin: noise('whoosh'),
  want: say('红木块，快下车！', 'grandma'),
  dumplings: say('饺子要凉了！', 'grandma'),
  home: say('可算到家啦！', 'grandma'),
  full: say('座位都满啦！', 'man'),
  rack: say('行李架满啦！', 'man'),
  flat: say('横的只能左右走！', 'man'),
  upright: say('竖的只能上下走！', 'man'),
  stuck: say('借过，借过！', 'tiny'),
  ...Object.fromEntries(phrases.map((phrase) => [phrase, say(`${phrase}，请让座！`, 'man')])),
};
