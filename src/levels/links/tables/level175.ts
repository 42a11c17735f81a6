/*
 * Describes a round that matches a melody with words from its song, layering many sound settings
 * over the shared rules.
 */
import { ownSounds } from '../rules';
import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 19, normal: 34 },
  record: { levelType: 1 },
  look: 'yarn',
  host: ['singer', 'boy'],
  kind: 'riddles',
  rules: {
    ...ownSounds,
    leftClips: 'sound/left/*',
    length: 'stands',
    pairHushes: ['last', 'lastOrAll'],
    pairClips: 'sound/right/*',
    waits: 'count',
    timeOut: 'hushes',
    highlight: 'shift',
  },
  title: '听歌完成连线',
  levelTitle: '歌词配对',
  task: '曲子都在，\n歌词在哪儿？',
  refusals: ['跑调啦！跑调啦！', '观众捂耳朵了！', '话筒都不答应！'],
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
