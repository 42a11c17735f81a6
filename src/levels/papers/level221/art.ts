/*
 * Hands the shared drawings of pens and stamps to this level.
 */
import { marks } from '../marks';

export const drawings = marks;
