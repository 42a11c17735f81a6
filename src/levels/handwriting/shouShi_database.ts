// Tells which of the basic strokes a finger has drawn, by the directions of its parts alone. Where the
// stroke lies and how large it is play no part.
import { distance, type Point } from '../../stage/geometry';
import { skill_map_pos_json } from './skill_map_pos_json';

/** A finger that stays this near to where it came down has tapped. */
export const CLICK_MIN_PIXEL = 20;

interface Template {
  id: string;
  i: number;
  name: string;
  pos: Point[];
}

export interface Match {
  id: string;
  /** From 0 to 1. */
  match: number;
}

/** A few points made as many as there are wanted: the same number between any two. */
function spread(points: Point[], count: number): Point[] {
  const share = (count - points.length) / points.length;
  const result: Point[] = [];
  let due = 0;
  for (let i = 0; i + 1 < points.length; i++) {
    const [from, to] = [points[i], points[i + 1]];
    result.push(from);
    due += share;
    if (due <= 1) continue;
    const more = Math.floor(due);
    const part = 1 / (more + 1);
    const [dx, dy] = [(to.x - from.x) * part, (to.y - from.y) * part];
    for (let h = 0; h < more; h++) {
      result.push({ x: from.x + (dx + dx * h), y: from.y + (dy + dy * h) });
    }
    due -= more;
  }
  return result;
}

/** Many points made fewer: some are passed over. The last one stays. */
function thinned(points: Point[], count: number): Point[] {
  const step = (points.length - count) / count;
  const result: Point[] = [];
  let due = 0;
  for (let i = 0; i < points.length - step; i++) {
    result.push(points[i]);
    for (due += step; due > 1; due--) i++;
  }
  return [...result, points[points.length - 1]];
}

const templates: Template[] = [];

// biome-ignore lint/complexity/noStaticOnlyClass: the name under which the game knows all of this
export class shouShi_database {
  static initMap(): void {
    templates.length = 0;
    for (const [id, pos] of Object.entries(skill_map_pos_json)) {
      templates.push({ id, i: templates.length, name: '', pos });
    }
  }

  static getAllMap(): Template[] {
    if (templates.length === 0) shouShi_database.initMap();
    return templates;
  }

  static getMapOfId(id: string): Template | undefined {
    return shouShi_database.getAllMap().find((one) => one.id === id);
  }

  /** The stroke that was drawn. There is always one: a single point is a dot. */
  static getCalcSkillIdOfMap(points: Point[]): string {
    console.debug(shouShi_database.getAllMap());
    const matches = shouShi_database.getMatches(points);
    console.debug('排序后', matches);
    return matches[0].id;
  }

  /** All strokes, the likeliest first. */
  static getMatches(points: Point[]): Match[] {
    return shouShi_database
      .getAllMap()
      .map((one) => ({
        id: one.id,
        match: shouShi_database.analysisMapAndPossMatch(one, points) || 0,
      }))
      .sort((a, b) => b.match - a.match);
  }

  /** How well the drawn parts keep to the directions of the template; not a number for a single point. */
  static analysisMapAndPossMatch({ pos }: Template, points: Point[]): number {
    const { getTwoPointRelations, getRelationsMatchNumber } = shouShi_database;
    const drawn = shouShi_database.alignmentPointSet(points, pos.length);
    const parts = Math.min(drawn.length, pos.length) - 1;
    let sum = 0;
    for (let k = 0; k < parts; k++) {
      const wanted = getTwoPointRelations(pos[k], pos[k + 1]);
      sum += getRelationsMatchNumber(wanted, getTwoPointRelations(drawn[k], drawn[k + 1]));
    }
    return parts > 0 ? sum / parts : Number.NaN;
  }

  static alignmentPointSet(points: Point[], count: number): Point[] {
    if (points.length < count) return spread(points, count);
    return points.length > count ? thinned(points, count) : [...points];
  }

  /** The way from one point to another in degrees, counter-clockwise from the right. */
  static getTwoPointRelations(from: Point, to: Point): number {
    const way = shouShi_database.clearZero({ x: to.x - from.x, y: to.y - from.y });
    const level = { x: Math.abs(way.x), y: 0.00001 };
    const lengths = Math.hypot(level.x, level.y) * Math.hypot(way.x, way.y);
    const cosine = (level.x * way.x + level.y * way.y) / lengths;
    const angle = Math.acos(Math.min(1, Math.max(-1, cosine)));
    const isBelow = level.x * way.y - level.y * way.x < 0;
    return shouShi_database.radianToAngle(isBelow ? -angle : angle);
  }

  /** 1 for the same direction, 0 for the opposite one. */
  static getRelationsMatchNumber(a: number, b: number): number {
    const turn = Math.abs(b - a);
    return (180 - (turn > 180 ? 360 - turn : turn)) / 180;
  }

  static clearZero({ x, y }: Point): Point {
    return { x: x || 0.001, y: y || 0.001 };
  }
  static radianToAngle(radians: number): number {
    return (radians * 180) / Math.PI;
  }
  static angleTorDian(degrees: number): number {
    return (degrees * Math.PI) / 180;
  }

  static isClick(points: Point[]): boolean {
    return points.every((point) => distance(points[0], point) <= CLICK_MIN_PIXEL);
  }
}
