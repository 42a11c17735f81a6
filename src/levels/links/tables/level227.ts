/*
 * Pairs three-character clues with the form that water takes there, such as rain, snow or fog.
 */
import type { LinkData } from '../types';

/**
 * Seven answers are a single character; the last two, 哎哟！ and 水费又涨了, break that pattern. `warning`
 * is a present key with the value undefined, not a missing one.
 */
export const table: LinkData = {
  places: { normal: 77, rmhj: 29 },
  record: { levelType: 1 },
  look: 'pipes',
  kind: 'words',
  rules: { timer: 'everywhere', warning: undefined, winsAfter: 'winClip', winDelay: 1 },
  title: '水有几种样子',
  levelTitle: '水的七十二变',
  task: '都是水变的，\n找找是哪个！',
  refusals: ['再捞捞看！', '漏了，漏了！', '水都流走啦！'],
  winText: '拧紧龙头，水费也笑了！',
  loseText: '水没关，灯先关了',
  flies: ['droplet', 'money-with-wings', 'grinning-face-with-smiling-eyes'],
  pairs: [
    ['淋成鸡', '雨', '落汤鸡回来啦！', 'umbrella-with-rain-drops'],
    ['堆成人', '雪', '胡萝卜当鼻子！', 'snowman'],
    ['冻成块', '冰', '放进汽水里！', 'ice'],
    ['叶上珠', '露', '太阳一来就溜！', 'herb'],
    ['看不清', '雾', '喂，你在哪儿？', 'fog'],
    ['瓦上白', '霜', '不是盐，别舔！', 'snowflake'],
    ['锅上冒', '汽', '包子熟啦！', 'dumpling'],
    ['烫到嘴', '哎哟！', '吹一吹再喝！', 'hot-beverage'],
    ['没关紧', '水费又涨了', '我这就去拧紧！', 'money-with-wings'],
  ],
};
