import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  hot: say('热！蚊子！睡不着！', 'boy'),
  wish: say('没风，蚊子就来。', 'boy'),
  pull: say('风来了！往下拉！', 'boy'),
  again: say('夹住一只！再拉！', 'boy'),
  last: say('还剩一只！再拉！', 'boy'),
  win: say('凉快……呼噜……', 'boy'),
  wengweng: noise('mosquito'),
  legs: say('嘻嘻，别抓我的腿！', 'tiny'),
  legless: say('我的腿！还我！', 'tiny'),
  afraid: say('别开风扇！', 'tiny'),
  attack: say('敢打我？一起上！', 'tiny'),
  fists: say('用拳头？再点就打！', 'man'),
  clickJi: say('看我的拳头！', 'man'),
  huiQuan: noise('whoosh'),
  bitCj: noise('slurp'),
  ouch: say('啊！全身是包！', 'man'),
  wmlygxfc: noise('merge'),
  zfc: noise('wind'),
  wenKill: noise('slap'),
  wenFill: noise('fall'),
};
