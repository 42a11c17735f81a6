// Changes over time, written as a chain:
//   tween(node).to(0.2, { x: 40 }).wait(1).call(() => …).start()
import { mixColours } from './colour';
import { Component } from './component';
import { type Ease, eases } from './ease';
import { guard } from './errors';
import { Node } from './node';

/** A step at work. `advance` gives the time that was left over, or a negative number while it lasts. */
interface Run {
  advance(dt: number): number;
}
/** `isHeld` tells whether an earlier step of the same frame has stopped the whole. */
type Step<T> = (target: T, isHeld: () => boolean) => Run;

/** What can change: numbers, and colours as "#rrggbb". */
type Values<T> = { [K in keyof T as T[K] extends number | string ? K : never]?: T[K] };

const lasting = (seconds: number, show: (share: number) => unknown): Run => {
  let time = 0;
  return {
    advance(dt) {
      time += dt;
      const over = time - seconds;
      // A hair early is on time, or the next step would begin a frame late.
      if (over < -1e-9) {
        show(time / seconds);
        return -1;
      }
      show(1);
      return Math.max(0, over);
    },
  };
};

/** What a finger changes that carries something. */
const isPlace = (name: string) => name === 'x' || name === 'y';

const instantly = (run: () => void): Run => ({
  advance(dt) {
    run();
    return dt;
  },
});

function inSequence<T>(steps: Step<T>[], times: number): Step<T> {
  return (target, isHeld) => {
    let [index, round, run] = [0, 0, null as Run | null];
    let spent = false;
    return {
      advance(dt) {
        let left = dt;
        while (round < times) {
          if (isHeld()) return -1;
          run ??= steps[index]?.(target, isHeld) ?? instantly(() => {});
          const over = run.advance(left);
          if (over < 0) {
            spent = true;
            return -1;
          }
          spent ||= over < left;
          left = over;
          run = null;
          if (++index < steps.length) continue;
          index = 0;
          round++;
          // An endless round of steps that take no time must not hold the frame.
          if (!spent && times === Number.POSITIVE_INFINITY) return -1;
          spent = false;
        }
        return left;
      },
    };
  };
}

function between(from: unknown, to: unknown, share: number): unknown {
  if (share === 1) return to;
  if (typeof from === 'number') return from + ((to as number) - from) * share;
  return mixColours(from as string, to as string, share);
}

export class Tween<T extends object> {
  private steps: Step<T>[] = [];
  private run: Run | null = null;
  paused = false;
  stopped = false;
  /** Whether it changes the place of its target, and whether anything else of it. */
  private moves = false;
  private grows = false;
  /** A finger has the target, and decides where that is. */
  private isTaken = false;

  constructor(readonly target: T) {}

  private add(step: Step<T>): this {
    this.steps.push(step);
    return this;
  }

  to(seconds: number, values: Values<T>, ease: Ease = 'linear'): this {
    return this.change(seconds, values, ease, (_from, to) => to);
  }

  /** As `to`, counted from the values found when the step begins. */
  by(seconds: number, values: Values<T>, ease: Ease = 'linear'): this {
    return this.change(seconds, values, ease, (from, more) => (from as number) + (more as number));
  }

  private change(
    seconds: number,
    values: Values<T>,
    ease: Ease,
    goal: (from: unknown, value: unknown) => unknown,
  ): this {
    const names = Object.keys(values);
    this.moves ||= names.some(isPlace);
    this.grows ||= !names.every(isPlace);
    return this.add((target) => {
      const changes = Object.entries(values).map(([name, value]) => {
        const from: unknown = Reflect.get(target, name);
        return { name, from, to: goal(from, value) };
      });
      return lasting(seconds, (share) => {
        const eased = share === 1 ? 1 : eases[ease](share);
        for (const { name, from, to } of changes) {
          if (this.isTaken && isPlace(name)) continue;
          Reflect.set(target, name, between(from, to, eased));
        }
      });
    });
  }

  set(values: Partial<T>): this {
    return this.add((target) => instantly(() => Object.assign(target, values)));
  }

  wait(seconds: number): this {
    return this.add(() => lasting(seconds, () => {}));
  }

  call(call: (target: T) => void): this {
    return this.add((target) => instantly(() => guard(() => call(target))));
  }

  /** Runs something all the while, with the share of the time that has passed. */
  during(seconds: number, show: (target: T, share: number) => void): this {
    this.moves = true;
    return this.add((target) =>
      lasting(seconds, (share) => this.isTaken || guard(() => show(target, share))),
    );
  }

  /** Chains of the same target at the same time; goes on when the longest has ended. */
  parallel(...tweens: Tween<T>[]): this {
    this.moves ||= tweens.some((tween) => tween.moves);
    return this.add((target, isHeld) => {
      const runs = tweens.map((tween) => inSequence(tween.steps, 1)(target, isHeld));
      const over = runs.map(() => -1);
      return {
        advance(dt) {
          runs.forEach((run, i) => {
            over[i] = over[i] < 0 ? run.advance(dt) : over[i] + dt;
          });
          return Math.min(...over);
        },
      };
    });
  }

  /** Repeats everything so far, for ever if not told how often. */
  repeat(times = Number.POSITIVE_INFINITY): this {
    this.steps = [inSequence(this.steps, times)];
    return this;
  }

  /** Begins, or begins anew. */
  start(): this {
    const isHeld = () => this.stopped || this.paused || !isThere(this.target);
    this.run = inSequence(this.steps, 1)(this.target, isHeld);
    this.stopped = false;
    this.isTaken = false;
    const { running } = tweens;
    if (!running.includes(this as object as Tween<object>)) {
      running.push(this as object as Tween<object>);
    }
    return this;
  }

  /** Starts, and resolves at the end. A stopped tween never resolves, one that gives way at once. */
  play(): Promise<void> {
    return new Promise((resolve) => {
      this.goesOn = resolve;
      this.call(() => resolve()).start();
    });
  }
  private goesOn = () => {};

  stop(): void {
    this.stopped = true;
  }
  /**
   * Leaves the place of its target to a finger, and whoever waits for it to arrive goes on.
   * What also grows or fades does so to the end.
   */
  giveWay(): void {
    if (!this.moves) return;
    this.isTaken = true;
    if (!this.grows) this.stop();
    this.goesOn();
  }

  /** Called once a frame. */
  step(dt: number): void {
    const { run } = this;
    // Its last step may have started it again.
    if ((run?.advance(dt) ?? 0) >= 0 && this.run === run) this.stopped = true;
  }
}

const isThere = (target: object) =>
  target instanceof Node || target instanceof Component ? target.isValid : true;

export const tween = <T extends object>(target: T): Tween<T> => new Tween(target);

export const tweens = {
  running: [] as Tween<object>[],

  step(dt: number): void {
    for (const one of [...this.running]) {
      if (!isThere(one.target)) one.stop();
      const node = one.target instanceof Component ? one.target.node : one.target;
      const rests = node instanceof Node && (!node.live || node.sleeps);
      const waits = one.stopped || one.paused || rests;
      if (!waits) guard(() => one.step(dt));
    }
    this.running = this.running.filter((one) => !one.stopped);
  },

  /** Those that have not ended; stopped ones stay in the list until the next frame. */
  of: (target: object): Tween<object>[] =>
    tweens.running.filter((one) => one.target === target && !one.stopped),

  stop(target: object): void {
    for (const one of this.of(target)) one.stop();
  },
  giveWay(target: object): void {
    for (const one of this.of(target)) one.giveWay();
  },
  pause(target: object): void {
    for (const one of this.of(target)) one.paused = true;
  },
  resume(target: object): void {
    for (const one of this.of(target)) one.paused = false;
  },
  clear(): void {
    for (const one of this.running) one.stop();
    this.running = [];
  },
};
