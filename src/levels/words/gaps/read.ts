// Rows and their right gaps, read out of whole sentences.
import type { CommaData } from '../types';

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

/** A sentence as it reads with its commas, and the other ways that read well. */
export const readingsOf = ({ sentence, others = [] }: CommaData): string[] =>
  [sentence, ...others].map((text) => text.replace('/', ''));

/** "狐假[虎]威" without whoever ran away. */
export const rowOfRunaway = (saying: string): string => saying.split('|')[0].replace(/\[.\]/, '');

/** Where whoever ran away belongs. */
export const gapOf = (saying: string): number => saying.indexOf('[') + 1;

/** The whole saying, or several that read well, with "|" between. */
export const rowsWith = (saying: string): string[] => saying.replace(/[[\]]/g, '').split('|');
