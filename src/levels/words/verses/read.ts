// A verse with holes: "床前明[月]光/[疑]是地上[霜]". What stands in one pair of brackets is one tile.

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
      if (letter === '[' || letter === ']') {
        isBlank = letter === '[';
        return [];
      }
      return [{ line, column: column++, letter, isBlank }];
    });
  });
}

export const blanksOf = (verse: string): Cell[] => cellsOf(verse).filter(({ isBlank }) => isBlank);

/** The tiles that fill it, one after the other. */
export const answerTiles = (verse: string): string[] =>
  [...verse.matchAll(/\[(.+?)\]/g)].map(([, tile]) => tile);

/** Whether a tile of two characters can begin at this blank. */
export const opensPair = (blanks: Cell[], i: number): boolean =>
  blanks[i + 1]?.line === blanks[i]?.line && blanks[i + 1]?.column === blanks[i]?.column + 1;
