/*
 * Holds the table of a level in which a black cat gets the blackest name. It has two wheels of 8
 * words, so 64 names, and 8 of them are listed, each with its own reply. The table has stars, so
 * wheelScene builds the variant with the score row and the covered question.
 */
import { is, thing } from '../cast';
import type { WheelData } from '../types';

/** Blacker than the picture has it. */
const black = { size: 140, colour: '#7d7d88' };
const cat = (x = 0) => is('black-cat', 'idle', x, black);

/**
 * stars runs parallel to sentences: 停电 at place 5 has five stars, 关灯 at place 2 has four. right is
 * set apart from the stars, for 墨水 also has four and is no solution. The order in right matters to
 * the scripted play, which says the first one, 停电, after a wrong name. Reply 8 is for unlisted
 * names only.
 */
export const table: WheelData = {
  places: { normal: 83, rmhj: 35 },
  page: 'pink',
  title: '给黑猫起个最黑的名字',
  levelTitle: '黑猫起名',
  tip: '什么时候全城一片黑？',
  winText: '好名字！就是天黑了找不着',
  wants: '要最黑的名字！',
  asks: 'cat',
  panels: [
    {
      place: 'dark-room',
      who: [thing('cat-eyes', -70, 80, { y: 44 }), is('girl', 'startle', 100, { left: true })],
      says: [-60, '喵！'],
    },
    {
      place: 'night-room',
      up: 64,
      who: [cat(-90), is('girl', 'laugh', 90, { left: true })],
      says: [90, '好黑的小猫！'],
    },
    { place: 'night-room', up: 64, who: [is('black-cat', 'talk', -40, black)] },
  ],
  speaker: -10,
  blank: '___________!',
  wheels: ['芝 熊 停 煤 乌 关 墨 斑', '麻 水 灯 猫 球 电 鸦 马'],
  sentences: [
    ['芝麻', 0],
    ['斑马', 1],
    ['关灯', 2],
    ['乌鸦', 3],
    ['熊猫', 4],
    ['停电', 5],
    ['煤球', 6],
    ['墨水', 7],
  ],
  stars: [3, 2, 4, 3, 2, 5, 3, 4],
  right: [5, 2],
  other: [8],
  replies: [
    {
      place: 'kitchen',
      up: 50,
      who: [thing('bagel', 90, 90), cat(-50)],
      says: [-30, '有白芝麻怎么办？', 'cat'],
    },
    {
      place: 'evening-pasture',
      who: [is('zebra', 'idle', 90), cat(-70)],
      says: [-50, '它有一半是白的！', 'cat'],
    },
    {
      place: 'dark-room',
      who: [thing('cat-eyes', 0, 90, { y: 44 })],
      says: [10, '谁把我灯关了？', 'cat'],
    },
    {
      place: 'plain',
      who: [is('black-bird', 'hop', 90), cat(-70)],
      says: [80, '呱？叫我吗？', 'tiny'],
    },
    {
      place: 'bamboo-forest',
      who: [is('panda', 'laugh', 90, { size: 130, y: -30 }), cat(-70)],
      says: [80, '我只黑了眼圈！', 'pig'],
    },
    {
      place: 'dark-town',
      who: [thing('cat-eyes', 0, 90, { y: 44 })],
      says: [10, '全城都黑啦！', 'cat'],
    },
    {
      place: 'old-lane',
      who: [thing('coal-briquettes', 90, 110), cat(-70)],
      says: [-50, '别拿我生火！', 'cat'],
    },
    {
      place: 'study',
      who: [thing('inkstone', 90, 110), cat(-70)],
      says: [-50, '走一步，写一个字！', 'cat'],
    },
    {
      place: 'night-room',
      up: 64,
      who: [is('black-cat', 'refuse', 0, black)],
      says: [10, '这也叫名字？', 'cat'],
    },
  ],
};
