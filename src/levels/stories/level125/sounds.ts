/*
 * Gives level 125 its spoken lines and noises, grouped by the season in which they are heard. Five
 * small helpers tie each speaker to a voice, and inSoundFolder then takes the whole list.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * The voices are the same as in the speaks entries of the scene; a change here needs one there
 * too.
 */
const yuan = (text: string): Sound => say(text, 'boy');
const qiu = (text: string): Sound => say(text, 'girl');
const dong = (text: string): Sound => say(text, 'grandpa');
const chun = (text: string): Sound => say(text, 'woman');
const xia = (text: string): Sound => say(text, 'hero');

/**
 * Two groups of keys are put together from seasons at run time: chun_bg, xia_bg and qiu_bg, and
 * the four bare names at the end.
 */
export const sounds = inSoundFolder({
  wish: yuan('想约小秋出来玩！'),
  ring: noise('phone'),
  // What passes by.
  slide: noise('whoosh'),
  chun_bg: chun('春天来啦！花开啦！'),
  xia_bg: xia('我是夏！热不热？'),
  qiu_bg: qiu('叶子黄了，真舒服。'),
  // Winter.
  dong_yuan_dadianhua: yuan('小秋，出来玩呀！'),
  qiuhan: qiu('零下十度？不去！'),
  'bu!': yuan('不——！'),
  tears: dong('别哭，眼泪会结冰。'),
  // Spring.
  chun_jiedianhua1: qiu('喂？……阿嚏！花粉！'),
  chun_jiedianhua2: yuan('小秋，来赏花呀！'),
  sneeze: noise('sneeze'),
  fragrant: chun('怪我太香咯？'),
  // Summer.
  xia_cai_yuan: xia('电话给我！我来！'),
  yuan_beiCai: noise('squish'),
  xia_dadianhua: xia('小秋！游泳去！'),
  hot: qiu('太热情了……不去！'),
  // Autumn.
  qiu_yuan_dadianhua: yuan('小秋，出来玩呀！'),
  where: qiu('好呀！你在哪儿？'),
  here: yuan('公园，电话旁边！'),
  behind: qiu('……你回头看看。'),
  winMusic: noise('love'),
  flash: noise('camera'),
  slow: yuan('你怎么走这么慢？'),
  motion: qiu('这叫慢镜头！'),
  // Who is tapped.
  dong: dong('多穿点，别冻着！'),
  chun: chun('闻闻，香不香？'),
  xia: xia('来，晒晒太阳！'),
  qiu: qiu('风吹得真舒服。'),
});
