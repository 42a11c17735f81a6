const numerals = '〇一二三四五六七八九十';

/** What counts of a typed text. Some keyboards write letters and digits as wide as characters. */
export const digitsOf = (text: string): string =>
  text
    .normalize('NFKC')
    .replace(/[〇一二三四五六七八九十]/g, (one) => `${numerals.indexOf(one)}`)
    .replace(/[^0-9]/g, '')
    .slice(0, 5);

export const lettersOf = (text: string): string =>
  text
    .normalize('NFKC')
    .replace(/[^A-Za-z]/g, '')
    .slice(0, 26);
