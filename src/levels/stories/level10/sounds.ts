/*
 * Maps cue names to sounds, where `noise` takes the name of an effect and `say` takes a spoken
 * line plus its speaker.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  flower: noise('pop'),
  zhu: noise('oink'),
  guo: noise('pan'),
  compose: noise('merge'),
  eat: noise('munch'),
  thaks: say('最爱五花肉！', 'dog'),
  want: say('汪！肚子好饿！', 'dog'),
  en: say('哼，不爱吃！', 'dog'),
  noPork: say('别煮我！', 'pig'),
  pretty: say('给我戴花？美！', 'pig'),
  shout: say('不许欺负小猪！', 'dog'),
  kill: noise('scratch'),
};
