// The tables of characters are written one to a line:
//   玉 yù 5 玉佩、玉石、玉米 王丶55,56 王㇏55,56
// that is the character, its reading, its strokes, words with it, and how one more stroke makes it:
// on 王, a 丶 from cell 5 to 5 or 6 of a pad of three by three, counted from the upper left. Two strokes
// at once are written 上𠃍+一25,26/45,55. "-" stands for no words.
import type { ZiDiInfo, ZiMake } from '../managers/ziManager';

const cellsOf = (text: string) =>
  text.split(',').map(([start, end]) => ({ start: Number(start), end: Number(end) }));

function makeOf(text: string): ZiMake {
  const [, z, first, second, cells] = /^(.)(.)(?:\+(.))?([\d,/]+)$/u.exec(text) ?? [];
  if (!cells) throw new Error(`not a way to make a character: "${text}"`);
  const [one, two] = cells.split('/').map(cellsOf);
  if (!second) return { z, b: first, zbPoss: one };
  return { z, b: `${first} ${second}`, zbPoss: [...one, { start: 0, end: 0 }, ...two] };
}

export function recordsOf(table: string): ZiDiInfo[] {
  return table
    .trim()
    .split('\n')
    .map((line) => {
      const [id, py, biCount, words, ...makes] = line.split(' ');
      const explain = words === '-' ? '' : words;
      const record = { id, name: id, py, explain, biCount: Number(biCount) };
      return makes.length > 0 ? { ...record, makeList: makes.map(makeOf) } : record;
    });
}
