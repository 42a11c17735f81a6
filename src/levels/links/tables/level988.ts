/*
 * Holds a ten-second roll call on a farm, where calls are matched with the named pictures of eight
 * animals.
 */
import { ownSounds } from '../rules';
import { call } from '../sides';
import type { LinkData } from '../types';

/**
 * The ten seconds stand in `rules.seconds` and again in `title`, `levelTitle` and `task`, so these
 * four change together. Right sides carry a picture of their own that hops, so the pairs need no
 * fourth entry.
 */
export const table: LinkData = {
  places: {},
  look: 'laundry',
  place: 'farmyard',
  host: ['farmer', 'man'],
  kind: 'buttons',
  rules: {
    seconds: 10,
    warning: ownSounds.warning,
    warnsOn: true,
    length: 'hidden',
    tapHushes: 'last',
    pairHushes: [],
    pairClips: undefined,
  },
  title: '十秒点名，谁在叫',
  levelTitle: '十秒点名',
  task: '开饭啦！\n十秒，快点名！',
  refusals: ['它可不这么叫！', '叫错啦，快！', '饭要凉了！'],
  winText: '全到齐了，开饭！',
  loseText: '饭凉了，全跑了！',
  pairs: [
    [call('汪汪', 'bark'), { name: '狗', picture: 'dog' }, '到！'],
    [call('喵喵', 'meow'), { name: '猫', picture: 'cat' }, '到，有鱼吗？'],
    [call('咩咩', 'baa'), { name: '羊', picture: 'ewe' }, '到！'],
    [call('哞哞', 'moo'), { name: '牛', picture: 'cow' }, '慢点，到！'],
    [call('嘎嘎', 'quack'), { name: '鸭子', picture: 'duck' }, '到到到！'],
    [call('喔喔喔', 'rooster'), { name: '公鸡', picture: 'rooster' }, '早到了！'],
    [call('哼哼', 'oink'), { name: '猪', picture: 'pig' }, '我先吃了！'],
    [call('咴咴', 'neigh'), { name: '马', picture: 'horse' }, '跑着来的！'],
  ],
};
