/*
 * Hands one character to the shared builder, which returns the plays.
 */
import { surnamePlays } from '../play';

export const plays = surnamePlays('张');
