import { type ZiDiInfo, ziDi_json } from '../configs/zi_json';
import { ziDi_jsonWT } from '../configs/zi_jsonTwo';
import { type ZiBiInfo, ziBi_json } from '../configs/ziBi_json';
import { superManager } from '../libs/superManager';

type ziDiMap = Map<string, ZiDiInfo>;

const byId = <T extends { id: string }>(list: T[]): Map<string, T> =>
  new Map(list.map((one) => [one.id, one]));
const byCount = (list: ZiDiInfo[]): Map<number, ziDiMap> => {
  const tables = new Map<number, ziDiMap>();
  for (const one of list) {
    const table: ziDiMap = tables.get(one.biCount) ?? new Map();
    tables.set(one.biCount, table.set(one.id, one));
  }
  return tables;
};

/** Answers for strokes and characters. */
export class ziManager extends superManager {
  className = '字管理';
  m_ziBiMap = new Map<string, ZiBiInfo>();
  m_ziDiMap: ziDiMap = new Map();
  m_ziDiHuaMap = new Map<number, ziDiMap>();
  m_ziDiMapOfWT: ziDiMap = new Map();
  m_ziDiHuaMapOfWT = new Map<number, ziDiMap>();

  override async loadManager(): Promise<void> {
    await super.loadManager();
    this.m_ziBiMap = byId(ziBi_json());
    this.m_ziDiMap = byId(ziDi_json());
    this.m_ziDiHuaMap = byCount(ziDi_json());
    this.m_ziDiMapOfWT = byId(ziDi_jsonWT());
    this.m_ziDiHuaMapOfWT = byCount(ziDi_jsonWT());
  }
}
