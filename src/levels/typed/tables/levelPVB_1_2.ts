import type { Typed } from '../types';

/** Grandpa gives a thumb up for every character. */
export const table: Typed = {
  kind: 'find',
  name: 'LevelPVB_1 - 002',
  title: '“最棒”里藏着谁？写出10个字',
  levelTitle: '最棒里有字',
  tip: '拆开来，去掉几笔，再拼一拼',
  winText: '爷爷：你就是最棒的！',
  backdrop: 'school-yard',
  host: { who: 'grandpa', voice: 'grandpa' },
  opens: '最棒的字在这里！',
  word: '最棒',
  Anser: '最棒日耳取又木人大口十一二三',
  goal: 10,
};
