/*
 * Maps the names used by the level and its pieces to noises, or to lines spoken by the girl or the
 * dog; each line names its voice.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  hi: noise('small-bark'),
  laugh: say('嘻嘻，好香！', 'girl'),
  gift: noise('sparkle'),
  giftOver: say('好美！可有人看着……', 'girl'),
  kiss: noise('kiss'),
  fight: noise('fight'),
  dogCj: say('这也叫约会？分手！', 'girl'),
  chaofeng: say('肉？这不叫狗粮！', 'dog'),
  compose2: noise('ta-da'),
  compose: noise('merge'),
  flower: noise('pop'),
  guo: noise('pan'),
  zhu: noise('rustle'),
  en: noise('sniff'),
  hungry: say('饿！来点狗粮！', 'dog'),
  full: say('嗝！狗粮吃饱了！', 'dog'),
};
