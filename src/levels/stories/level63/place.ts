/** The middle of 葫, on the table. */
export const gourd = { x: 30, y: 140 };
/** The middle of its 月, where a finger holds it. */
export const moonHome = { x: gourd.x + 56, y: gourd.y - 33 };
