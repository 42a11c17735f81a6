/** The side of the character on the pad, as a share of the pad's width. */
export const em = 0.65;
