/*
 * Provides a round where a verse is spoken and the true next line has to be found, with the shared
 * sound rules plus one highlight setting.
 */
import { ownSounds } from '../rules';
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * Keep the genuine wording, as the task promises '这次不改词'. Opening lines such as '锄禾日当午' also occur
 * in level145 with invented endings. The rules are a fresh object, so highlight doesn't leak into
 * ownSounds.
 */
export const table: LinkData = {
  places: { fklyl: 11 },
  record: { tips: '特殊处理#label155' },
  look: 'opera',
  place: 'bamboo-forest',
  host: ['maid', 'girl'],
  kind: 'answers',
  rules: { ...ownSounds, highlight: 'bounce' },
  title: '听上句，连下句',
  levelTitle: '古诗接龙',
  task: '这次不改词，\n下一句是啥？',
  refusals: ['李白听了直咳嗽！', '这是你写的诗吧？', '老师要罚抄啦！'],
  winText: '李白听了，给你倒杯果汁！',
  loseText: '诗还没背完，灯关了',
  flies: ['tropical-drink', 'beverage-box'],
  pairs: [
    [spoken('床前明月光', 'man'), '疑是地上霜', '拖鞋找不着了！', 'full-moon'],
    [spoken('白日依山尽', 'man'), '黄河入海流', '再上一层楼！', 'sun-with-face'],
    [spoken('春眠不觉晓', 'woman'), '处处闻啼鸟', '鸟比闹钟早！', 'bird'],
    [spoken('锄禾日当午', 'grandpa'), '汗滴禾下土', '饭要吃光哦！', 'sheaf-of-rice'],
    [spoken('离离原上草', 'woman'), '一岁一枯荣', '羊又来吃了！', 'ewe'],
    [spoken('红豆生南国', 'woman'), '春来发几枝', '煮成红豆汤！', 'beans'],
    [spoken('慈母手中线', 'woman'), '游子身上衣', '记得穿秋裤！', 'thread'],
    [spoken('鹅，鹅，鹅', 'boy'), '曲项向天歌', '鹅唱跑调啦！', 'goose'],
  ],
};
