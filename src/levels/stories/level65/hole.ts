/** How wide the character in the fence is, and how high its middle lies over the ground. */
export const hole = { width: 330, y: 168 };
