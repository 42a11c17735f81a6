/** The photo, from its upper left to its lower right. */
export const pieces = Array.from({ length: 9 }, (_, i) => `piece${i + 1}`);
export const side = 132;
