// Words in the wrong clothes: each is written in another colour than the one it names.
export const colours: Record<string, string> = {
  黄: '#e8a800',
  绿: '#2f9a45',
  红: '#d9352b',
  蓝: '#2b6fd0',
  黑: '#2e2a2c',
};

/** The word, and the colour it is written in. */
export const words = [
  '黄红',
  '绿蓝',
  '红绿',
  '黑黄',
  '蓝黑',
  '红蓝',
  '绿红',
  '黄绿',
  '黑红',
  '蓝黄',
  '红黑',
  '黄蓝',
].map(([word, colour]) => ({ word, colour }));

export const wordsOf = (colour: string) => words.filter(({ word }) => word === colour);
