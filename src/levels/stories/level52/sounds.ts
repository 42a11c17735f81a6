/*
 * Maps each cue of the level to its Sound: lines are spoken through say in the voice of the dog or
 * of something tiny, and short effects come from noise by name.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  hungry: say('饿！不给狗粮我就叫！', 'dog'),
  smells: say('咦？狗粮的味道！', 'dog'),
  clickDog1: say('汪！饿死我了！', 'dog'),
  clickDog2: say('汪！还不给？', 'dog'),
  clickDog3: noise('bark'),
  appears: noise('pop'),
  compose: noise('merge'),
  clickRou: say('我是主人的晚饭！', 'tiny'),
  clickYu: say('我脾气不好！', 'tiny'),
  clickShi: say('三天没洗了。', 'tiny'),
  dogMeat: noise('munch'),
  dogMeat2: say('呸！这不是狗粮！', 'dog'),
  dogBit: noise('slap'),
  dogBit2: say('它打我！', 'dog'),
  dogXiu: noise('sniff'),
  dogXiu2: say('呕……我不行了！', 'dog'),
  dogEat: noise('munch'),
  win: say('自己叫来的，真香！', 'dog'),
};
