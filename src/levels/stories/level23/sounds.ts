/*
 * Gives every sound that level23 asks for by name a spoken line or a noise. The keys must match
 * the strings there letter by letter, dtragUp included.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  noCloth: say('糟了，忘带红布！', 'man'),
  cold: say('好冷！风真大！', 'man'),
  clickMan: noise('boing'),
  dtragUp: noise('zip'),
  dragDown: noise('zip', { speed: 0.8 }),
  cheKz0: noise('pop'),
  cheKz1: noise('cork'),
  bianNiu: noise('boing', { speed: 0.7 }),
  niuJiao: noise('moo', { speed: 0.8 }),
  notMe: say('别追我！我不红！', 'man'),
  niuPao: noise('gallop'),
  hit: noise('kick'),
  renCj: noise('ouch'),
  xiao: noise('cheer'),
  dark: say('哞？谁关灯了？', 'pig'),
};
