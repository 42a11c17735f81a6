/** Copies that measurements make of a level are no further levels that need the same. */
export const modelOf = (id: string): string => id.replace(/x\d+$/, '');
