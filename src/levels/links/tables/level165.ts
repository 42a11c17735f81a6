/*
 * Builds a round in which counted drum beats lead to an idiom that starts with that number. The
 * helper drum joins the written beats with a clip whose length is evened out.
 */
import { noise } from '../../../kit/sounds';
import type { Thing } from '../sides';
import type { LinkData } from '../types';

/** All last equally long: nobody should read the answer off their lengths. */
const drum = (name: Parameters<typeof noise>[0], beats: string): Thing => {
  // The spread makes a new clip object, and seconds comes last to replace the clip's own length.
  // So drum('drum-1', '咚') keeps the single beat's other settings but gets the seconds of
  // 'drum-8'.
  return { name: beats, clip: { ...noise(name), seconds: noise('drum-8').seconds } };
};

/**
 * Clip name, written beats and idiom must agree: 'drum-5' has '咚咚，咚咚，咚' and goes with '五体投地'. The
 * rows are not sorted by number.
 */
export const table: LinkData = {
  places: { fklyl: 15, normal: 38 },
  differs: { normal: { levelType: 1 } },
  look: 'matchmaker',
  host: ['monk', 'man'],
  kind: 'riddles',
  rules: { highlight: 'shrink' },
  title: '数鼓声，连成语',
  levelTitle: '数鼓声连成语',
  task: '敲了几下鼓？\n数一数！',
  refusals: ['阿弥陀佛，不对！', '木鱼都敲不下去了！'],
  winText: '八仙听着鼓点，都过了海！',
  loseText: '鼓还在响，灯先关了',
  flies: ['sailboat', 'water-wave', 'drum'],
  pairs: [
    [drum('drum-3', '咚咚，咚'), '三顾茅庐', '诸葛亮在家吗？', 'hut'],
    [drum('drum-1', '咚'), '一锤定音', '一下就说定！', 'hammer'],
    [drum('drum-5', '咚咚，咚咚，咚'), '五体投地', '地板真凉！', 'folded-hands'],
    [drum('drum-2', '咚咚'), '二话不说', '说的就是你！', 'zipper-mouth-face'],
    [drum('drum-7', '咚咚，咚咚，咚咚，咚'), '七上八下', '心跳得比鼓快！', 'beating-heart'],
    [drum('drum-4', '咚咚，咚咚'), '四面楚歌', '霸王，快跑！', 'musical-notes'],
    [drum('drum-6', '咚咚，咚咚，咚咚'), '六神无主', '我数到哪儿了？', 'face-with-spiral-eyes'],
    [drum('drum-8', '咚咚，咚咚，咚咚，咚咚'), '八仙过海', '手都敲酸啦！', 'sailboat'],
  ],
};
