/*
 * Gives the words or noise for each clip of the level, nearly all in the landlady's voice.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * The short names such as 'bs' or 'kt' are those passed as `sound` to the goods in the scene.
 * 'mine0' to 'mine2' are the names in `ofProps`, and saying one also makes her stamp. 'sz' is the
 * hammer's clip.
 */
export const sounds: Record<string, Sound> = {
  'sound/openSound': say('一万块，今天还清！', 'grandma'),
  'sound/written': say('好字！这下值钱了！', 'woman'),
  'sound/bs': say('破扇子，五块！', 'grandma'),
  'sound/pm': say('泡面你也卖？', 'grandma'),
  'sound/sp': say('瓶里还有热水呢！', 'grandma'),
  'sound/kt': say('这空调，吹热风的！', 'grandma'),
  'sound/bx': say('这冰箱比我还老！', 'grandma'),
  'sound/ds': say('就一个台，还下雪！', 'grandma'),
  'sound/dy': say('一条冻鱼六百五？', 'grandma'),
  'sound/sc': say('花瓶三千？我还插过拖把！', 'grandma'),
  'sound/gh': say('我拿它糊过墙！', 'grandma'),
  'sound/jz': say('金、金砖？！', 'grandma'),
  'sound/sw': say('大师的字！我买！', 'grandma'),
  'sound/mine0': say('这是我的，不许卖！', 'grandma'),
  'sound/mine1': say('这个也是我的！', 'grandma'),
  'sound/mine2': say('除了你的债，全是我的！', 'grandma'),
  'sound/hard': say('这个砸不得！', 'grandma'),
  'sound/sz': noise('crumble'),
  'sound/lose': say('没还清？今晚睡楼道！', 'grandma'),
};
