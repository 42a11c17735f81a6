import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import { distance, type Point, stepsOf } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { OneFinger } from '../baseScript/OneFinger';
import { followed, touched, turnedAt, type Way } from './fingers';

/** A swipe has to go so far along a part to take it. */
const least = 22;
/** Whoever taps so many strokes one by one does not know that a swipe takes several. */
const manyTaps = 2;
/** A quick finger is looked at in steps of this length. */
const stride = 12;
/** A second tap so soon after the first, and so near to it, changes nothing. */
const doubleTap = { seconds: 0.25, away: 30 };
/** What was handed in stays lit for so long, if nothing else is taken. */
export const verdict = 1;

/** A finger on its way. */
interface Path {
  /** Where it has been. */
  points: Point[];
  /** The part under it until it swipes. */
  under?: number;
  /** The part that it follows, and how far. */
  along: number;
  way: number;
  /** What it has taken, and how many points it had passed by then. */
  swept: { part: number; at: number }[];
}
const pathFrom = (point: Point, under?: number): Path => ({
  points: [point],
  under,
  along: -1,
  way: 0,
  swept: [],
});

/** The parts of the big character. A tap takes one or lets it go, a swipe takes all that it follows. */
export class Parts extends Component {
  ways: Way[] = [];
  /** Lit when their part is taken. */
  lights: Node[] = [];
  accepts: () => boolean = () => true;
  onManyTaps: () => void = () => {};
  private taps = 0;
  private readonly chosen = new Set<number>();
  private judged: number[] = [];
  private latest = { place: { x: 0, y: 0 }, time: -1 };
  private path = pathFrom({ x: 0, y: 0 });

  /** The numbers of the parts that are taken, in ascending order. */
  get taken(): number[] {
    return [...this.chosen].sort((a, b) => a - b);
  }

  override onLoad(): void {
    this.node.add(OneFinger, {
      accepts: () => this.accepts(),
      begins: (event) => this.begin(event),
      moves: (event) => this.go(event),
      ends: () => this.end(),
      givesWay: () => {},
    });
  }

  private begin(event: TouchEvent): void {
    const last = this.node.fromWorld(event.location);
    const under = touched(this.ways, last);
    this.path = pathFrom(last, under);
    // The light of the stroke is answer enough.
    if (under !== undefined) event.stopPropagation();
  }

  private go({ location }: TouchEvent): void {
    const { path } = this;
    if (!this.accepts()) return;
    const to = this.node.fromWorld(location);
    let from = path.points[path.points.length - 1];
    for (const point of stepsOf(from, to, stride)) {
      this.follow(from, point);
      path.points.push(point);
      from = point;
    }
  }

  private follow(from: Point, to: Point): void {
    const { path } = this;
    const part = followed(this.ways, from, to);
    if (part === undefined) return;
    if (path.along !== part) Object.assign(path, { along: part, way: 0 });
    path.way += distance(from, to);
    if (path.way < least) return;
    path.under = undefined;
    this.taps = Number.POSITIVE_INFINITY;
    if (this.chosen.has(part + 1)) return;
    path.swept.push({ part, at: path.points.length });
    this.take(part);
  }

  private end(): void {
    const { under, points, swept } = this.path;
    if (!this.accepts()) return;
    // Who slid on along the next stroke and came back lets it go. The first one stays, however it is
    // rubbed.
    const turned = turnedAt(points);
    for (const { part, at } of swept.slice(1)) if (at > turned) this.drop(part);
    if (under === undefined) return;
    const [last] = points;
    const { latest } = this;
    this.latest = { place: last, time: stage.time };
    const isSoon = stage.time - latest.time < doubleTap.seconds;
    if (isSoon && distance(last, latest.place) < doubleTap.away) return;
    if (this.chosen.has(under + 1)) this.drop(under);
    else {
      this.take(under);
      if (++this.taps === manyTaps) this.onManyTaps();
    }
  }

  private take(part: number): void {
    if (this.chosen.has(part + 1)) return;
    this.chosen.add(part + 1);
    this.dim();
    void managers().soundMgr.playSound('mainSound/clickWord');
    const light = this.lights[part];
    tweens.stop(light);
    Object.assign(light, { active: true, opacity: 255, scale: 1.12 });
    tween(light).to(0.18, { scale: 1 }, 'backOut').start();
  }

  private drop(part: number): void {
    this.chosen.delete(part + 1);
    void managers().soundMgr.playSound('mainSound/click');
    this.fade(this.lights[part]);
  }

  private fade(light: Node): void {
    tweens.stop(light);
    tween(light)
      .to(0.12, { opacity: 0 })
      .call(() => {
        light.active = false;
      })
      .start();
  }

  clear(): void {
    this.handIn();
    this.dim();
  }

  /** The next strokes can be taken at once. */
  handIn(): void {
    this.dim();
    this.judged = this.taken;
    this.chosen.clear();
    this.scheduleOnce(this.dim, verdict);
  }
  private readonly dim = (): void => {
    this.unschedule(this.dim);
    for (const part of this.judged) if (!this.chosen.has(part)) this.fade(this.lights[part - 1]);
    this.judged = [];
  };

  /** Shows for a moment where something hides. */
  hint(parts: number[]): void {
    if (this.chosen.size > 0) return;
    this.dim();
    this.gleam(parts);
  }
  private gleam(parts: number[]): void {
    for (const part of parts) {
      const light = this.lights[part - 1];
      tweens.stop(light);
      Object.assign(light, { active: true, opacity: 0, scale: 1 });
      tween(light)
        .to(0.4, { opacity: 150 })
        .to(0.5, { opacity: 0 })
        .repeat(2)
        .call(() => {
          light.active = false;
        })
        .start();
    }
  }

  /** Shows the stroke that is missing beside those that are taken, or the one of them that is too much. */
  wink(part: number): void {
    if (!this.chosen.has(part)) {
      this.gleam([part]);
      return;
    }
    const light = this.lights[part - 1];
    tweens.stop(light);
    tween(light).to(0.3, { opacity: 60 }).to(0.3, { opacity: 255 }).repeat(3).start();
  }
}
