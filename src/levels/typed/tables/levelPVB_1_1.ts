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
  hides:
    '明星日月生牛口土王十一二三曰旦士工干上早旱胜旺昌胆腥肝肚午千丰壬主旧下晴青白里古吉呈告皇田叶吐吕胡中由甲丨冂囗',
  goal: 10,
};
