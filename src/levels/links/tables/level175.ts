import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 19, normal: 34 },
  record: { levelType: 1 },
  look: 'yarn',
  host: ['singer', 'boy'],
  rules: { timeOut: 'atOnce', highlight: 'shift' },
  title: '听歌完成连线',
  levelTitle: '歌词配对',
  task: '点喇叭听曲子，\n歌词在哪儿？',
  winText: '观众喊：再来一首！',
  loseText: '歌还没唱完，灯先关了',
  pairs: [
    [heard('tune-birthday', '生日歌'), '祝你生日快乐', '吹蜡烛，切蛋糕！'],
    [heard('tune-tigers', '两只老虎'), '跑得快，跑得快', '老虎，等等我！'],
    [heard('tune-star', '小星星'), '一闪一闪亮晶晶', '星星眨眼啦！'],
    [heard('tune-sleigh', '铃儿响叮当'), '叮叮当，叮叮当', '鹿车来啦！'],
    [heard('tune-new-year', '新年好'), '新年好呀，新年好', '红包拿来！'],
    [heard('tune-jasmine', '茉莉花'), '好一朵茉莉花', '闻一闻，真香！'],
    [heard('tune-farewell', '送别'), '长亭外，古道边', '别哭，下周还见！'],
    [heard('tune-fate', '命运敲门'), '没词，就四下敲门', '谁呀？是命运！'],
  ],
};
