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
  hides:
    '最棒日口耳取又木奉人大夫十三一二曰天土士工干本末未困呆杏杜权旦旧早春丰王叹支枝杆旱昊椿查果只古吉吴吞叶吐职上下丨八冂囗夭',
  goal: 10,
};
