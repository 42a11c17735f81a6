// 骆宾王 wrote it at the age of seven, twelve hundred years ago.

/** One line of it: what it says, how the goose sings it (steps of the scale) and what it does then. */
export interface Verse {
  words: string;
  notes: number[];
  clip: string;
}

export const poem: Verse[] = [
  { words: '鹅鹅鹅', notes: [2, 2, 3], clip: 'Er_Le' },
  { words: '曲项向天歌', notes: [4, 3, 4, 5, 4], clip: 'Er_Ge' },
  { words: '白毛浮绿水', notes: [3, 2, 3, 2, 1], clip: 'Er_Fu' },
  { words: '红掌拨清波', notes: [2, 1, 2, 1, 0], clip: 'Er_Bo' },
];

/** Half tones above the lowest note: a scale in which nothing sounds wrong. */
export const scale = [0, 2, 4, 7, 9, 12];
