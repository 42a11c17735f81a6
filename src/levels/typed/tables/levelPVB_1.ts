import type { Typed } from '../types';

/** 申 is the monkey among the twelve animals, and has as much in it as a monkey's cheeks. */
export const table: Typed = {
  kind: 'find',
  name: 'LevelPVB_1',
  title: '申里藏着多少字？写出13个',
  levelTitle: '申里有字',
  tip: '去掉几笔，看看还剩什么字',
  winText: '猴子：我肚子里还有字呢！',
  backdrop: 'peach-garden',
  host: { who: 'monkey', voice: 'boy', size: 190 },
  opens: '申猴身上藏着字！',
  word: '申',
  Anser: '甲由田口上十丰土日中一二三王干工申曱甴旧山曰士丨川⺕巾',
  goal: 13,
};
