// A verse with holes: "床前明[月]光/[疑]是地上[霜]". Two characters in one pair of brackets are one tile;
// with "|" between them they are two, in blanks that one tile could fill as well.

interface Cell {
  line: number;
  column: number;
  letter: string;
  isBlank: boolean;
}

export function cellsOf(verse: string): Cell[] {
  return verse.split('/').flatMap((text, line) => {
    let isBlank = false;
    let column = 0;
    return [...text].flatMap((letter) => {
      if ('[|]'.includes(letter)) {
        isBlank = letter !== ']';
        return [];
      }
      return [{ line, column: column++, letter, isBlank }];
    });
  });
}

export const blanksOf = (verse: string): Cell[] => cellsOf(verse).filter(({ isBlank }) => isBlank);

/** What stands in each pair of brackets, tile by tile. */
const missingIn = (verse: string): string[][] =>
  [...verse.matchAll(/\[(.+?)\]/g)].map(([, text]) => text.split('|'));

/** The tiles that fill it, one after the other. */
export const answerTiles = (verse: string): string[] => missingIn(verse).flat();

/** The blanks that one tile of two characters can fill. */
export function pairsOf(verse: string): number[][] {
  let next = 0;
  const places = missingIn(verse).map((tiles) => [...tiles.join('')].map(() => next++));
  return places.filter(({ length }) => length > 1);
}
