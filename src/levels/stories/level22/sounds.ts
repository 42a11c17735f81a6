/*
 * Gives names to the voices of cat and man and to the noises around them, for level22 to play at
 * the matching step.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  cat1: say('喵？闻到鱼味了！', 'cat'),
  cat2: say('喵？窝空出来了？', 'cat'),
  cat3: say('这窝归本喵了！', 'cat'),
  enen: say('喵！别烦本喵！', 'cat'),
  maojiao: noise('cat-scream'),
  zhuazi: noise('scratch'),
  pupu: noise('munch'),
  jump: noise('boing'),
  luodi: noise('thud'),
  chan: noise('cut'),
  win: say('窝变富啦！发财啦！', 'tiny'),
  poor: say('这穷窝，怎么变富？', 'tiny'),
  flat: say('八字被猫压成一了！', 'tiny'),
  soil: say('废骨头变肥土啦！', 'tiny'),
  pop: noise('pop'),
};
