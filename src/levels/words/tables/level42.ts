import type { CommaData } from '../types';

export const table: CommaData = {
  kind: 'commas',
  place: 'parlour',
  host: { who: 'girl', voice: 'girl', asks: '姥姥姥姥姥姥！' },
  things: [['standing:grandma/smile', 170, -250, 200]],
  title: '放两个逗号，喊姥姥吃饭',
  levelTitle: '喊姥姥',
  sentence: '来的是/姥姥，姥姥，吃饭啦',
  others: ['来的，是姥姥，姥姥吃饭啦', '来的是，姥姥姥姥，吃饭啦'],
  tip: '先说来的是谁，再喊她一声',
  winText: '姥姥：来啦来啦，盛饭！',
  loseText: '姥姥没听清，接着打盹！',
};
