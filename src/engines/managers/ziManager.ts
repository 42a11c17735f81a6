// What the game knows of characters: of which strokes they are, and which of them one more stroke makes
// of another.
import type { Point } from '../../stage/geometry';
import { ziDi_json } from '../configs/zi_json';
import { ziDi_jsonWT } from '../configs/zi_jsonTwo';
import { ziBi_json } from '../configs/ziBi_json';
import { superManager } from '../libs/superManager';

/** One of the basic strokes; its id is the stroke's own character. */
export interface ZiBiInfo {
  id: string;
  name: string;
  explain: string;
}

/** Where a stroke starts and ends: cells of the writing pad, 1 to 9 from the upper left. */
export interface Cells {
  start: number;
  end: number;
}

/** How a stroke `b` makes a character of the character `z`; two strokes at once stand with a blank between them. */
export interface ZiMake {
  z: string;
  b: string;
  zbPoss: Cells[];
}

export interface ZiDiInfo {
  id: string;
  name: string;
  py: string;
  /** Words with the character. */
  explain: string;
  /** How many strokes it has. */
  biCount: number;
  makeList?: ZiMake[];
  /** Its strokes in writing order. */
  orderBiList?: string[];
}

type ziBiMap = Map<string, ZiBiInfo>;
type ziDiMap = Map<string, ZiDiInfo>;
/** By the number of strokes. */
type ziDiHuaMap = Map<number, ziDiMap>;

const byId = <T extends { id: string }>(list: T[]): Map<string, T> =>
  new Map(list.map((one) => [one.id, one]));

function byBiCount(list: ZiDiInfo[]): ziDiHuaMap {
  const counts: ziDiHuaMap = new Map();
  for (const one of list) {
    const same: ziDiMap = counts.get(one.biCount) ?? new Map();
    counts.set(one.biCount, same.set(one.id, one));
  }
  return counts;
}

/** All ways from a character to one of those. */
const waysFrom = (base: string, richer: ziDiMap = new Map()): [id: string, ZiMake][] =>
  [...richer.values()].flatMap(({ id, makeList = [] }) =>
    makeList.filter(({ z }) => z === base).map((make): [string, ZiMake] => [id, make]),
  );

const lists = (pairs: Cells[], { start, end }: Cells) =>
  pairs.some((pair) => pair.start === start && pair.end === end);
const isSeparator = ({ start, end }: Cells) => start === 0 && end === 0;

/** Answers for strokes and characters. "have" means the right stroke in the wrong place. */
export class ziManager extends superManager {
  className = '字管理';
  m_ziBiList: ZiBiInfo[] = [];
  m_ziBiMap: ziBiMap = new Map();
  m_ziDiList: ZiDiInfo[] = [];
  m_ziDiMap: ziDiMap = new Map();
  m_ziDiHuaMap: ziDiHuaMap = new Map();
  /** The same of the characters that two strokes at once make. */
  m_ziDiListOfWT: ZiDiInfo[] = [];
  m_ziDiMapOfWT: ziDiMap = new Map();
  m_ziDiHuaMapOfWT: ziDiHuaMap = new Map();

  override async loadManager(): Promise<void> {
    void super.loadManager();
    this.m_ziBiList = ziBi_json();
    this.m_ziBiMap = byId(this.m_ziBiList);
    this.m_ziDiList = ziDi_json();
    this.m_ziDiMap = byId(this.m_ziDiList);
    this.m_ziDiHuaMap = byBiCount(this.m_ziDiList);
    this.m_ziDiListOfWT = ziDi_jsonWT();
    this.m_ziDiMapOfWT = byId(this.m_ziDiListOfWT);
    this.m_ziDiHuaMapOfWT = byBiCount(this.m_ziDiListOfWT);
  }

  getZiDiInfo = (id: string) => this.m_ziDiMap.get(id);
  getZiDiInfoOfWT = (id: string) => this.m_ziDiMapOfWT.get(id);
  getZiDiMapOfBiCount = (count: number) => this.m_ziDiHuaMap.get(count);
  getZiDiMapOfBiCountOfWT = (count: number) => this.m_ziDiHuaMapOfWT.get(count);
  getZiBiInfo = (id: string) => this.m_ziBiMap.get(id);

  private oneMore(base: string): [string, ZiMake][] {
    const count = this.getZiDiInfo(base)?.biCount ?? Number.NaN;
    return waysFrom(base, this.getZiDiMapOfBiCount(count + 1));
  }
  private twoMore(base: string): [string, ZiMake][] {
    const count = this.getZiDiInfoOfWT(base)?.biCount ?? Number.NaN;
    return waysFrom(base, this.getZiDiMapOfBiCountOfWT(count + 2));
  }

  getMakeZi(base: string, stroke: string, cells: Cells): string | undefined {
    const ways = this.oneMore(base).filter(([, { b }]) => b === stroke);
    const found = ways.find(([, { zbPoss }]) => lists(zbPoss, cells));
    return found?.[0] ?? (ways.length > 0 ? 'have' : undefined);
  }

  getMakeZiEx(base: string, strokes: ZiBiInfo[], cells: Cells[]): string | undefined {
    const ways = this.twoMore(base);
    const found = ways.find(([, { b, zbPoss }]) =>
      this.isLocation(cells, this.splitZbPosArray(base, b.split(' '), zbPoss), strokes),
    );
    return found?.[0] ?? (ways.length > 0 ? 'have' : undefined);
  }

  /** Strokes of two kinds may come in any order, two of one kind only in theirs. */
  isLocation(drawn: Cells[], parts: ZiMake[], strokes: ZiBiInfo[]): boolean {
    const left = [...parts];
    return strokes.every(({ id }, i) => {
      const found = left.findIndex(({ b }) => b === id);
      const [part] = found < 0 ? [] : left.splice(found, 1);
      return part !== undefined && lists(part.zbPoss, drawn[i]);
    });
  }

  /** The places of two strokes stand in one list, with an empty pair between them. */
  splitZbPosArray(z: string, strokes: string[], pairs: Cells[]): ZiMake[] {
    const middle = pairs.findIndex(isSeparator);
    const sides =
      middle < 0
        ? [pairs, []]
        : [pairs.slice(0, middle), pairs.slice(middle).filter((pair) => !isSeparator(pair))];
    return strokes.map((b, i) => ({ z, b, zbPoss: sides[i] }));
  }

  /** The cell of a point, told from the middle of the pad; its rows are as high as its columns are wide. */
  getMakePosOfVec2({ x, y }: Point, { width }: { width: number }): number {
    const side = (way: number) => (way >= width / 6 ? 1 : way <= -width / 6 ? -1 : 0);
    return 5 + side(x) - 3 * side(y);
  }

  /** Each character once, in the order of the table. */
  getCanMakeDoZiIds = (base: string) => [...new Set(this.oneMore(base).map(([id]) => id))];
  getCanMakeDoZiIdsEx = (base: string) => [...new Set(this.twoMore(base).map(([id]) => id))];

  private written(strokes: string[], same: ziDiMap = new Map()): string[] {
    const all = [...same.values()];
    return all.filter((one) => this.isCalcSuccessZiIdOfBiIds(one, strokes)).map(({ id }) => id);
  }
  findCanMakZiIds = (strokes: string[]) =>
    this.written(strokes, this.getZiDiMapOfBiCount(strokes.length));
  findCanMakZiIdsOfWT = (strokes: string[]) =>
    this.written(strokes, this.getZiDiMapOfBiCountOfWT(strokes.length));

  /** Whether the strokes are those of the character; long ones may have a few others. */
  isCalcSuccessZiIdOfBiIds({ orderBiList }: ZiDiInfo, strokes: string[]): boolean {
    if (orderBiList?.length !== strokes.length) return false;
    const differ = orderBiList.filter(
      (wanted, i) => strokes[i] !== wanted && !(wanted === '丶' && strokes[i] === '㇏'),
    );
    return differ.length <= Math.min(2, Math.floor(orderBiList.length / 10));
  }
}
