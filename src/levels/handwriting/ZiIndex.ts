// Finds characters in a table: by themselves, by their strokes, and by what they are made of.
import type { Cells, ZiBiInfo, ZiDiInfo, ZiTable } from '../../engines/managers/ziManager';

type Make = NonNullable<ZiDiInfo['makeList']>[number];

/** One of the strokes that make a character, and where it may lie. */
interface StrokePart {
  z: string;
  b: string;
  zbPoss: Cells[];
}

const isSeparator = ({ start, end }: Cells) => start === 0 && end === 0;
const lists = (pairs: Cells[], { start, end }: Cells) =>
  pairs.some((pair) => pair.start === start && pair.end === end);

/** The places of two strokes stand in one list, with an empty pair between them. */
function splitZbPosArray(z: string, strokes: string[], pairs: Cells[]): StrokePart[] {
  const middle = pairs.findIndex(isSeparator);
  const sides =
    middle < 0
      ? [pairs, []]
      : [pairs.slice(0, middle), pairs.slice(middle).filter((pair) => !isSeparator(pair))];
  return strokes.map((b, i) => ({ z, b, zbPoss: sides[i] }));
}

/** Strokes of two kinds may come in any order, two of one kind only in theirs. */
function isLocation(drawn: Cells[], parts: StrokePart[], strokes: ZiBiInfo[]): boolean {
  const left = [...parts];
  return strokes.every(({ id }, i) => {
    const found = left.findIndex(({ b }) => b === id);
    const [part] = found < 0 ? [] : left.splice(found, 1);
    return part !== undefined && lists(part.zbPoss, drawn[i]);
  });
}

/** Whether the strokes are those of the character; long ones may have a few others. */
export function isCalcSuccessZiIdOfBiIds({ orderBiList }: ZiDiInfo, strokes: string[]): boolean {
  if (orderBiList?.length !== strokes.length) return false;
  const differ = orderBiList.filter(
    (wanted, i) => strokes[i] !== wanted && !(wanted === '丶' && strokes[i] === '㇏'),
  );
  return differ.length <= Math.min(2, Math.floor(orderBiList.length / 10));
}

export class ZiIndex implements ZiTable {
  readonly byId: Map<string, ZiDiInfo>;
  readonly byBiCount = new Map<number, Map<string, ZiDiInfo>>();

  /** One stroke more makes another character, or two at once. */
  constructor(
    readonly records: ZiDiInfo[],
    private readonly more: 1 | 2,
  ) {
    this.byId = new Map(records.map((one) => [one.id, one]));
    for (const one of records) {
      const same = this.byBiCount.get(one.biCount) ?? new Map<string, ZiDiInfo>();
      this.byBiCount.set(one.biCount, same.set(one.id, one));
    }
  }

  private ways(base: string): [id: string, Make][] {
    const count = (this.byId.get(base)?.biCount ?? Number.NaN) + this.more;
    const richer = [...(this.byBiCount.get(count)?.values() ?? [])];
    return richer.flatMap(({ id, makeList = [] }) =>
      makeList.filter(({ z }) => z === base).map((make): [string, Make] => [id, make]),
    );
  }

  madeFrom(base: string): string[] {
    return [...new Set(this.ways(base).map(([id]) => id))];
  }

  make(base: string, stroke: string, cells: Cells): string | undefined {
    const ways = this.ways(base).filter(([, { b }]) => b === stroke);
    const found = ways.find(([, { zbPoss }]) => lists(zbPoss, cells));
    return found?.[0] ?? (ways.length > 0 ? 'have' : undefined);
  }

  makeByTwo(base: string, strokes: ZiBiInfo[], cells: Cells[]): string | undefined {
    const ways = this.ways(base);
    const found = ways.find(([, { b, zbPoss }]) =>
      isLocation(cells, splitZbPosArray(base, b.split(' '), zbPoss), strokes),
    );
    return found?.[0] ?? (ways.length > 0 ? 'have' : undefined);
  }

  written(strokes: string[]): string[] {
    const same = [...(this.byBiCount.get(strokes.length)?.values() ?? [])];
    return same.filter((one) => isCalcSuccessZiIdOfBiIds(one, strokes)).map(({ id }) => id);
  }
}
