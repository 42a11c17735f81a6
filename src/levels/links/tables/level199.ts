/*
 * Defines a round in which several verbs fit several nouns, so the player must find the one set of
 * pairs that leaves nothing over.
 */
import type { LinkData } from '../types';

/**
 * The split yields eleven extra words, left plus right. '坐', '投' and '钓' have one partner each,
 * which takes '车', '球' and '鱼'; then '开' is left with '门', '煮' with '面', and so on. Another word
 * in alsoFits could allow a second solution.
 */
export const table: LinkData = {
  places: { fklyl: 29, rmhj: 2 },
  record: { levelType: 1 },
  look: 'switchboard',
  place: 'office',
  host: ['boss', 'man'],
  rules: { seconds: 45, timer: 'label' },
  title: '一个也别剩下',
  levelTitle: '别走死胡同',
  task: '能配的不止一个，\n想好了再连！',
  tip: '先连只有一个伴的',
  winText: '一个没剩，老板请吃面！',
  pairs: [
    ['打', '针'],
    ['开', '门'],
    ['坐', '车'],
    ['敲', '鼓'],
    ['投', '球'],
    ['钓', '鱼'],
    ['煮', '面'],
    ['吃', '醋'],
  ],
  alsoFits: '打球 打鼓 打车 打鱼 打醋 开车 开球 敲门 煮鱼 吃鱼 吃面'.split(' '),
};
