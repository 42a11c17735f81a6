/*
 * Gives a call whose commas belong after characters 5 and 7; in `shows`, 4 is the first 姥 and 9 is
 * 饭, marks not counted.
 */
import type { CommaData } from '../types';

export const table: CommaData = {
  kind: 'commas',
  script: 'level40',
  tilePiece: 'dragDouHao',
  place: 'parlour',
  host: { who: 'girl', voice: 'girl', asks: '姥姥姥姥姥姥！' },
  things: [['standing:grandma/smile', 170, -250, 200]],
  title: '放两个逗号，喊姥姥吃饭',
  levelTitle: '喊姥姥',
  sentence: '我的好/姥姥，姥姥，吃饭啦',
  shows: { 4: 'old-woman', 9: 'cooked-rice' },
  tip: '先夸她一句，再喊她一声',
  winText: '姥姥：来啦来啦，盛饭！',
  loseText: '姥姥没听清，接着打盹！',
};
