/** What counts of a typed text. Some keyboards write letters and digits as wide as characters. */
export const digitsOf = (text: string): string =>
  text
    .normalize('NFKC')
    .replace(/[^0-9]/g, '')
    .slice(0, 5);

export const lettersOf = (text: string): string =>
  text
    .normalize('NFKC')
    .replace(/[^A-Za-z]/g, '')
    .slice(0, 26);
