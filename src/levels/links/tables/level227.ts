import type { LinkData } from '../types';

export const table: LinkData = {
  places: { normal: 77, rmhj: 29 },
  record: { levelType: 1 },
  look: 'pipes',
  rules: { seconds: 45, timer: 'everywhere' },
  title: '水有几种样子',
  levelTitle: '水的七十二变',
  task: '都是水变的，\n找找是哪个！',
  winText: '拧紧龙头，水费也笑了！',
  loseText: '水没关，灯先关了',
  pairs: [
    ['淋成鸡', '雨', '落汤鸡回来啦！'],
    ['堆成人', '雪', '胡萝卜当鼻子！'],
    ['冻成块', '冰', '放进汽水里！'],
    ['叶上珠', '露', '太阳一来就溜！'],
    ['看不清', '雾', '喂，你在哪儿？'],
    ['瓦上白', '霜', '不是盐，别舔！'],
    ['锅上冒', '汽', '包子熟啦！'],
    ['烫到嘴', '哎哟！', '吹一吹再喝！'],
    ['没关紧', '水费又涨了', '我这就去拧紧！'],
  ],
};
