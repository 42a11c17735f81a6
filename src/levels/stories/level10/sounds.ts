import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  flower: noise('pop'),
  zhu: noise('oink'),
  guo: noise('pan'),
  compose: noise('merge'),
  eat: noise('munch'),
  thaks: say('最爱五花肉！', 'dog'),
  want: say('想吃五花肉！', 'dog'),
  en: say('锅？咬不动！', 'dog'),
  hua: say('一朵花不够香！', 'dog'),
  bunch: say('五花！捏成肉呀！', 'dog'),
  baby: say('锅生小锅啦！', 'dog'),
  empty: say('空锅烧什么呀？', 'dog'),
  raw: say('不用煮，快给我！', 'dog'),
  noSoup: say('煮花？不香！', 'dog'),
  alive: say('别，我不是肉！', 'pig'),
  noPork: say('不许煮我！', 'pig'),
  pretty: say('给我戴花？美！', 'pig'),
  tower: say('叠罗汉喽！', 'pig'),
  shout: say('不许欺负小猪！', 'dog'),
  kill: noise('scratch'),
};
