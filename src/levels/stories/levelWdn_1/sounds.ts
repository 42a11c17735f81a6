/*
 * Lists the noises and spoken lines of the story under the level's sound folder.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * Most lines are his, so the voice is set once.
 */
const man = (text: string): Sound => say(text, 'man');

export const sounds = inSoundFolder({
  Lose: noise('sad-trombone'),
  Dog: noise('bark'),
  Rock: noise('explosion'),
  meile: man('家……没了？'),
  home: man('下班啦，回家！'),
  slipper: man('那是我的拖鞋！'),
  catch: say('汪！来抓我呀！', 'dog'),
  never: man('不追了，回家。'),
  wish: man('流星！快许个愿！'),
  larger: man('它怎么越来越大？'),
  roof: say('谁掀了我的屋顶？', 'pig'),
  goOn: man('没事，我带伞了。'),
});
