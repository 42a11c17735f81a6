/*
 * Gives each sound name of the level a noise or a spoken line. The face speaks as 'boy' and the
 * seller as 'grandma', as their nodes in the scene do.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  tanqi: noise('yawn'),
  dragLaTiao: noise('pop'),
  eat: noise('munch'),
  suan: say('酸！牙要掉啦！', 'boy'),
  tian: say('甜！再来一斤！', 'boy'),
  tooth: say('哎哟，蛀牙了！', 'boy'),
  ku: say('呜呜，太苦了！', 'boy'),
  la: say('水！水！着火啦！', 'boy'),
  laTiao: say('辣条！就是这个味！', 'boy'),
  win: say('有辣条，再囧也乐！', 'boy'),
  want: say('酸甜苦辣，哪个快乐？', 'boy'),
  sigh: say('唉，我天生苦脸。', 'boy'),
  offer: say('酸甜苦辣，样样都有！', 'grandma'),
  noTeeth: say('奶奶咬不动！', 'grandma'),
};
