import type { Typed } from '../types';

/** A star who is all ears. */
export const table: Typed = {
  kind: 'find',
  name: 'LevelPVB_1 - 001',
  title: '“明星”里藏着谁？写出10个字',
  levelTitle: '明星里有字',
  tip: '拆开来，去掉几笔，再拼一拼',
  winText: '明星：原来我这么有内涵！',
  backdrop: 'stage',
  host: { who: 'singer', voice: 'boy' },
  opens: '我身上都是字！',
  word: '明星',
  Anser: '明星日月生口土王牛十一二三',
  goal: 10,
};
