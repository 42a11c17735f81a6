// The parts of a big character, and the fingers that take them.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import { distance, type Point, stepsOf } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import { liftKinds, type TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { followed, reaches, touched, turnedAt, type Way } from './fingers';

/** A part. It is lit while it is taken, and while what was handed in is judged. */
export class Part extends Component {
  /** It is taken. */
  isByChecked = false;
  /** Heard when it is taken or given back. */
  clip = '';

  btnEvent(): void {
    if (this.isByChecked) return;
    this.isByChecked = true;
    void managers().soundMgr.playSound(this.clip);
    const { node } = this;
    tweens.stop(node);
    Object.assign(node, { active: true, opacity: 255, scale: 1.12 });
    tween(node).to(0.18, { scale: 1 }, 'backOut').start();
  }

  /** Takes it, or gives it back. */
  againBtnEvent(): void {
    if (!this.isByChecked) {
      this.btnEvent();
      return;
    }
    void managers().soundMgr.playSound(this.clip);
    this.isByChecked = false;
    this.dim();
  }

  /** Goes out unless it is taken. */
  dim(): void {
    const { node } = this;
    if (this.isByChecked || !node.active) return;
    tweens.stop(node);
    tween(node).to(0.12, { opacity: 0 }).set({ active: false }).start();
  }
}

/** A swipe has to go so far along a part to take it. */
const least = 22;
/** A finger that has been farther away has not tapped: it gives nothing back. */
const slip = 30;
/** A quick finger is looked at in steps of this length. */
const stride = 12;
/** A second tap so soon after the first, and so near to it, changes nothing. */
const doubleTap = { seconds: 0.25, away: 30 };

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

/** What a finger does to the parts. */
export interface Touch {
  /** A part is taken as soon as the finger comes down on it, not when it is lifted. */
  takesAtOnce?: boolean;
  /** A second tap gives it back. */
  givesBack?: boolean;
  /** A finger that moves on takes all that it follows. */
  isSwiped?: boolean;
}

export class Parts extends Component {
  ways: Way[] = [];
  parts: Part[] = [];
  touch: Touch = {};
  accepts: () => boolean = () => true;
  private latest = { place: { x: 0, y: 0 }, time: -1 };
  /** Each finger on its way. All of them tap, and one swipes. */
  private readonly paths = new Map<number, Path>();
  private swipes: Path | null = null;

  /** The numbers of the parts that are taken, in ascending order. */
  get taken(): number[] {
    return this.parts.flatMap(({ isByChecked }, i) => (isByChecked ? [i + 1] : []));
  }

  override onLoad(): void {
    const { node } = this;
    node.on('touchstart', (event) => this.begin(event), this);
    node.on('touchmove', (event) => this.move(event), this);
    for (const kind of liftKinds) node.on(kind, (event) => this.end(event), this);
    node.on('touchgone', ({ id }) => this.forget(id), this);
  }

  private begin({ id, location }: TouchEvent): void {
    // A thumb that only rests there gives way.
    for (const other of this.paths.keys()) if (stage.touch.rests(other)) this.forget(other);
    if (!this.accepts()) return;
    const point = this.node.fromWorld(location);
    const path = pathFrom(point, touched(this.ways, point));
    this.paths.set(id, path);
    if (this.touch.takesAtOnce) this.tap(path);
  }

  /** What it has taken stays so. */
  private forget(id: number): void {
    if (this.paths.get(id) === this.swipes) this.swipes = null;
    this.paths.delete(id);
  }

  private move(event: TouchEvent): void {
    if (!this.touch.isSwiped || !this.accepts()) return;
    for (const [id, path] of this.paths) {
      const own = event.of(id);
      if ((this.swipes ?? path) !== path) {
        if (stage.touch.rests(id)) this.forget(id);
      } else if (own) this.go(path, this.node.fromWorld(own.location));
    }
  }

  private go(path: Path, to: Point): void {
    let from = path.points[path.points.length - 1];
    for (const point of stepsOf(from, to, stride)) {
      this.follow(path, from, point);
      path.points.push(point);
      from = point;
    }
  }

  private follow(path: Path, from: Point, to: Point): void {
    const part = followed(this.ways, from, to);
    if (part === undefined) return;
    if (path.along !== part) Object.assign(path, { along: part, way: 0 });
    path.way += distance(from, to);
    if (path.way < least) return;
    this.swipes = path;
    this.meant(path, part);
    path.under = undefined;
    this.sweep(path, part);
  }

  /** Where strokes meet, a finger comes down on one of them and follows another. */
  private meant(path: Path, part: number): void {
    const { under, swept, points } = path;
    if (under === undefined || under === part || swept[0]?.part !== under) return;
    if (!reaches(this.ways[part], points[0])) return;
    path.swept = [];
    this.parts[under].isByChecked = false;
    this.parts[under].dim();
  }

  private sweep(path: Path, part: number): void {
    if (this.parts[part].isByChecked) return;
    path.swept.push({ part, at: path.points.length });
    this.parts[part].btnEvent();
  }

  private end({ id, touch }: TouchEvent): void {
    const path = this.paths.get(id);
    this.forget(id);
    if (!path || !this.accepts()) return;
    // Who slid on along the next stroke and came back lets it go. The first one stays, however it is
    // rubbed.
    const { points, swept, under } = path;
    const turned = turnedAt(points);
    for (const { part, at } of swept.slice(1)) {
      if (at > turned && this.parts[part].isByChecked) this.parts[part].againBtnEvent();
    }
    if (under === undefined || this.touch.takesAtOnce) return;
    if (!this.parts[under].isByChecked || touch.farthest < slip) this.tap(path);
  }

  private tap(path: Path): void {
    const { latest } = this;
    const { under, points } = path;
    if (under === undefined) return;
    const [place] = points;
    this.latest = { place, time: stage.time };
    const isSoon = stage.time - latest.time < doubleTap.seconds;
    if (isSoon && distance(place, latest.place) < doubleTap.away) return;
    if (this.touch.givesBack) this.parts[under].againBtnEvent();
    else this.sweep(path, under);
  }

  /** What is taken stays lit, and the next strokes can be taken. */
  handIn(): void {
    for (const part of this.parts) part.isByChecked = false;
  }
  dim(): void {
    for (const part of this.parts) part.dim();
  }
  clear(): void {
    this.handIn();
    this.dim();
  }
}
