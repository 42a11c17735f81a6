/** How one more stroke makes the character from another. */
interface ZiMake {
  /** The character it starts from. */
  z: string;
  /** The stroke. */
  b: string;
  /** Cells of the writing pad in which the stroke starts and ends. */
  zbPoss: { start: number; end: number }[];
}

export interface ZiDiInfo {
  id: string;
  name: string;
  py: string;
  /** How many strokes it has. */
  biCount: number;
  makeList?: ZiMake[];
}

const characters: ZiDiInfo[] = [];

export const ziDi_json = () => characters;
