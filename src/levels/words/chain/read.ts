/*
 * Splits the rounds of a chain level into tiles: answers at spaces, the others sign by sign, so an
 * answer tile may hold several characters.
 */
import type { ChainData } from '../types';

export interface Round {
  /** One tile each. */
  answer: string[];
  others: string[];
  says: string;
}

export const roundsOf = ({ rounds }: ChainData): Round[] =>
  rounds.map(([answer, others, says]) => ({
    answer: answer.split(' '),
    others: [...others],
    says,
  }));

export const idiomsOf = (data: ChainData): string[] =>
  roundsOf(data).map(({ answer }) => answer.join(''));
