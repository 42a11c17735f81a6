/*
 * Gives each sound key of the level a spoken line with its voice or a noise; scene.ts uses the
 * same voices for the speaking nodes.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  hot: say('热！蚊子！睡不着！', 'boy'),
  wish: say('痒死我啦！', 'boy'),
  win: say('凉快……呼噜……', 'boy'),
  wengweng: noise('mosquito'),
  legless: say('我的腿！还我！', 'tiny'),
  attack: say('敢打我？一起上！', 'tiny'),
  clickJi: say('看我的拳头！', 'man'),
  huiQuan: noise('whoosh'),
  bitCj: noise('slurp'),
  ouch: say('啊！全身是包！', 'man'),
  wmlygxfc: noise('merge'),
  zfc: noise('wind'),
  wenKill: noise('slap'),
  wenFill: noise('fall'),
};
