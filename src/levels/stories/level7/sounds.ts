/*
 * Names what is heard in the level. Some keys are put together from a soldier's node name, as zu1
 * and Heart make zu1Heart, so Guard, Heart and Peace need an entry for both soldiers.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  broke: noise('shatter'),
  clickRock: noise('thud'),
  clickPing: noise('glass'),
  death: noise('crumble'),
  zu1: noise('cough'),
  zu2: noise('sniff'),
  shining: noise('coins'),
  compose: noise('merge'),
  zu1Guard: say('守着金子，不许碰！', 'man'),
  zu2Guard: say('守着金子，不许碰！', 'boy'),
  hard: say('瓶子硬着呢！', 'man'),
  crowd1: say('站岗呢，别挤！', 'man'),
  crowd2: say('站岗呢，别挤！', 'boy'),
  hug: say('抱着也拿不出来！', 'man'),
  hug2: say('抱着也拿不出来！', 'boy'),
  zu1Heart: say('我的心……碎了！', 'man'),
  zu2Heart: say('我的心……碎了！', 'boy'),
  zu1Peace: say('碎碎平安！', 'man'),
  zu2Peace: say('碎碎平安！', 'boy'),
};
