import type { Point } from '../../stage/geometry';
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

export interface ZiDiInfo {
  id: string;
  name: string;
  py: string;
  /** Words with the character. */
  explain: string;
  /** How many strokes it has. */
  biCount: number;
  /** How a stroke `b` makes it of the character `z`. */
  makeList?: { z: string; b: string; zbPoss: Cells[] }[];
  /** Its strokes in writing order. */
  orderBiList?: string[];
}

/** What is known of characters, and which of them more strokes make of another. */
export interface ZiTable {
  byId: Map<string, ZiDiInfo>;
  byBiCount: Map<number, Map<string, ZiDiInfo>>;
  madeFrom(base: string): string[];
  make(base: string, stroke: string, cells: Cells): string | undefined;
  makeByTwo(base: string, strokes: ZiBiInfo[], cells: Cells[]): string | undefined;
  written(strokes: string[]): string[];
}

/** Answers for strokes and characters. "have" means the right stroke in the wrong place. */
export class ziManager extends superManager {
  className = '字管理';
  private strokes!: Map<string, ZiBiInfo>;
  private one!: ZiTable;
  private two!: ZiTable;

  /** The tables come with the modes that write, so that no first visit carries them. */
  fill(strokes: ZiBiInfo[], one: ZiTable, two: ZiTable): void {
    this.strokes = new Map(strokes.map((stroke) => [stroke.id, stroke]));
    this.one = one;
    this.two = two;
  }

  getZiBiInfo = (id: string) => this.strokes.get(id);
  getZiDiInfo = (id: string) => this.one.byId.get(id);
  getZiDiInfoOfWT = (id: string) => this.two.byId.get(id);
  getZiDiMapOfBiCount = (count: number) => this.one.byBiCount.get(count);
  getZiDiMapOfBiCountOfWT = (count: number) => this.two.byBiCount.get(count);
  getMakeZi = (base: string, stroke: string, cells: Cells) => this.one.make(base, stroke, cells);
  getMakeZiEx = (base: string, strokes: ZiBiInfo[], cells: Cells[]) =>
    this.two.makeByTwo(base, strokes, cells);
  getCanMakeDoZiIds = (base: string) => this.one.madeFrom(base);
  getCanMakeDoZiIdsEx = (base: string) => this.two.madeFrom(base);
  findCanMakZiIds = (strokes: string[]) => this.one.written(strokes);
  findCanMakZiIdsOfWT = (strokes: string[]) => this.two.written(strokes);

  /** The cell of a point, told from the middle of the pad; its rows are as high as its columns are wide. */
  getMakePosOfVec2({ x, y }: Point, { width }: { width: number }): number {
    const side = (way: number) => (way >= width / 6 ? 1 : way <= -width / 6 ? -1 : 0);
    return 5 + side(x) - 3 * side(y);
  }
}
