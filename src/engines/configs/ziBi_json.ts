/** One of the basic strokes; its id is the stroke's own character. */
export interface ZiBiInfo {
  id: string;
}

const strokes: ZiBiInfo[] = [];

export const ziBi_json = () => strokes;
