// Ten parts, and the characters that two of them make.

/** As they lie on the board, five in a row; their numbers begin with 1. */
export const parts = [...'艹土刂辶亻田方也大文'];
export const columns = 5;

const WordConfigMap: Record<string, string> = {
  '1-6': '苗',
  '1-7': '芳',
  '1-9': '芖',
  '1-10': '芠',
  '2-7': '坊',
  '2-8': '地',
  '2-10': '坟',
  '3-10': '刘',
  '4-7': '䢍',
  '4-8': '迆',
  '4-9': '达',
  '4-10': '这',
  '5-6': '佃',
  '5-7': '仿',
  '5-8': '他',
  '5-9': '㐲',
  '5-10': '伩',
};

export const getMapWord = (a: number, b: number): string | undefined =>
  WordConfigMap[`${a}-${b}`] ?? WordConfigMap[`${b}-${a}`];

/** The numbers of the two parts of a character. */
export const partsOf = (character: string): number[] => {
  const [pair] = Object.entries(WordConfigMap).find(([, one]) => one === character) ?? [''];
  return pair.split('-').map(Number);
};

/** Characters that everybody can read and that use up all parts. */
export const everyday = ['苗', '坊', '刘', '达', '他'];
