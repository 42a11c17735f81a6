// Rows and their right gaps, read out of whole sentences.
/** The letters alone; "/" stays, since a new line begins there. */
export const rowOf = (sentence: string): string => sentence.replaceAll('，', '');

/** The gaps in which the commas of a sentence stand. */
export function commasOf(sentence: string): number[] {
  const gaps: number[] = [];
  let gap = 1;
  for (const sign of sentence.replaceAll('/', '')) {
    if (sign === '，') gaps.push(gap);
    else gap++;
  }
  return gaps;
}

/** "狐假[虎]威" without whoever ran away. */
export const rowOfRunaway = (saying: string): string => saying.replace(/\[.\]/, '');

/** Where whoever ran away belongs. */
export const gapOf = (saying: string): number => saying.indexOf('[') + 1;
