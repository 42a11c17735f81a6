// What the dots say, and what opens the lock.

/** Row by row; the sentence goes back and forth, and each character is a neighbour of the next. */
export const rows = ['小红穿', '和裙短', '我打球', '奶奶的'];

/** The numbers of the dots; equal characters share one. With two digits each, no two chains read alike. */
export const numberOf = (character: string): number => rows.join('').indexOf(character) + 10;

/** What the tips tell, and what grandma mutters. */
export const keys = ['小红穿短裙和我打球', '奶奶的'];
