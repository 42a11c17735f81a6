import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 19, normal: 34 },
  record: { levelType: 1 },
  look: 'yarn',
  host: ['singer', 'boy'],
  rules: { seconds: 90, timeOut: 'atOnce', highlight: 'shift' },
  title: '听一段老歌，接下一句',
  levelTitle: '老歌接龙',
  task: '点喇叭听曲子，\n歌词在哪儿？',
  refusals: ['跑调啦！跑调啦！', '观众捂耳朵了！', '话筒都不答应！'],
  nearly: {
    '生日歌新年好呀，新年好': '一年只过一次生日！',
    '小星星叮叮当，叮叮当': '星星不会响！',
    '命运敲门跑得快，跑得快': '敲完门就跑？',
    '送别跑得快，跑得快': '别人送你，你倒先跑！',
    '铃儿响叮当没词，就四下敲门': '按门铃，别敲！',
    新年好祝你生日快乐: '蛋糕换成饺子吧！',
  },
  winText: '观众喊：再来一首！',
  loseText: '歌还没唱完，灯先关了',
  flies: ['microphone', 'musical-note', 'clapping-hands'],
  pairs: [
    [heard('tune-birthday', '生日歌'), '祝你生日快乐', '吹蜡烛，切蛋糕！', 'birthday-cake'],
    [heard('tune-tigers', '两只老虎'), '跑得快，跑得快', '老虎，等等我！', 'tiger'],
    [heard('tune-star', '小星星'), '一闪一闪亮晶晶', '星星眨眼啦！', 'glowing-star'],
    [heard('tune-sleigh', '铃儿响叮当'), '叮叮当，叮叮当', '鹿车来啦！', 'deer'],
    [heard('tune-new-year', '新年好'), '新年好呀，新年好', '红包拿来！', 'red-envelope'],
    [heard('tune-jasmine', '茉莉花'), '好一朵茉莉花', '闻一闻，真香！', 'white-flower'],
    [heard('tune-farewell', '送别'), '长亭外，古道边', '别哭，下周还见！', 'waving-hand'],
    [heard('tune-fate', '命运敲门'), '没词，就四下敲门', '谁呀？是命运！', 'door'],
  ],
};
