/*
 * Gives the level its sounds by key, either a spoken line or a noise. The keys that begin with
 * early are answers to a character brought before its time; shan and jing have none.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

/**
 * Ties a line to the voice that the fisher's node speaks with in scene.ts. Only renshuohua goes
 * round it, since a boy says that one.
 */
const grandpa = (text: string): Sound => say(text, 'grandpa');

export const sounds = inSoundFolder({
  shan: grandpa('好大的山！'),
  shanchuxian: noise('brush', { speed: 0.7 }),
  niaojiao: noise('chirp'),
  shanhuadong: grandpa('好山！就是鸟太吵。'),
  jueshaniao: grandpa('嗯，清静了。'),
  jing: grandpa('有条小路真好。'),
  jingchuxian: noise('brush'),
  renshuohua: say('大爷，钓着了没？', 'boy'),
  jinghuawan: grandpa('怎么来了一群人！'),
  mieren: grandpa('呼，真清静。'),
  zhoubianchuan: noise('splash'),
  zhou: grandpa('船来了！我呢？'),
  wengshangchuan: noise('thud', { volume: 0.5 }),
  wengshangchuanzhihou: grandpa('孤舟，就我一个。'),
  wengthree: grandpa('往左，甩竿！'),
  yugangchuxian: noise('swish'),
  dudiao: grandpa('独钓寒江……雪呢？'),
  hanzichui: noise('wind'),
  yubianbing: noise('crack', { volume: 0.5 }),
  hanbianxue: grandpa('好雪！……阿嚏！'),
  stamp: noise('stamp'),
  earlyZhou: grandpa('船先等等。'),
  earlyWeng: grandpa('没船，我站水里？'),
  earlyHan: grandpa('先别冷，手僵！'),
  earlyYu: grandpa('下雨？我没收衣服！'),
  earlyMie: grandpa('灭谁？还没人呢。'),
  earlyJue: grandpa('鸟还没来呢。'),
});
