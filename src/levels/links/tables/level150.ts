/*
 * Supplies a round that matches a squeezed-together character with the two characters it is built
 * from, which also give its meaning.
 */
import { ownSounds } from '../rules';
import type { LinkData } from '../types';

/**
 * The answer can be checked against the shape: '不' over '正' makes '歪', and '呆' twice makes '槑'.
 * The winDelay of 1 comes after the spread, so it holds here whatever ownSounds says.
 */
export const table: LinkData = {
  places: { fklyl: 1, normal: 32 },
  record: { tips: '特殊处理#label150' },
  differs: { normal: { levelType: 1 } },
  look: 'blackboard',
  family: 'text',
  kind: 'words',
  rules: {
    ...ownSounds,
    warnsOn: true,
    pairHushes: ['last', 'last'],
    pairClips: 'sound/left/*_left',
    length: 'stands',
    hushesAfter: 0.5,
    winsAfter: 'pairClip',
    winDelay: 1,
  },
  title: '两个字挤成一个字',
  levelTitle: '合体字连线',
  task: '字挤在一起了，\n它是什么意思？',
  refusals: ['挤错啦！', '仓颉也摇头！'],
  winText: '仓颉看了，也要举手提问！',
  flies: ['raised-hand', 'red-question-mark'],
  pairs: [
    ['歪', '不正', '帽子也歪了！', 'upside-down-face'],
    ['孬', '不好', '考孬了，绕路回家！', 'thumbs-down'],
    ['甭', '不用', '甭客气，坐！', 'raised-hand'],
    ['嫑', '不要', '念标：嫑抢我的糖！', 'person-gesturing-no'],
    ['嘦', '只要', '念叫：嘦有糖就行！', 'lollipop'],
    ['巭', '功夫', '功夫到家啦！', 'martial-arts-uniform'],
    ['槑', '呆呆', '呆上加呆，更呆！', 'neutral-face'],
  ],
};
