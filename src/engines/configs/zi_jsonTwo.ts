import type { ZiDiInfo } from './zi_json';

/** Characters made from another by two strokes at once. */
const characters: ZiDiInfo[] = [];

export const ziDi_jsonWT = () => characters;
