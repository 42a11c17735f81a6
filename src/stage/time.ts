// Calls that are due later. Those of a component wait with it; plain timers belong to nobody and
// run while the game is paused.
import type { Component } from './component';
import { guard } from './errors';

interface Entry {
  call: (dt: number) => void;
  left: number;
  interval: number;
  times: number;
  owner: Component | undefined;
  cancelled: boolean;
  fresh: boolean;
}

interface Options {
  owner?: Component;
  /** Repeats every so many seconds. */
  interval?: number;
  times?: number;
}

/** Sums of frame times miss a round number by a hair. */
const hair = 1e-9;

const runs = ({ owner }: Entry) => !owner || (owner.isRunning && !owner.node.sleeps);

class Timetable {
  private entries: Entry[] = [];

  add(
    call: (dt: number) => void,
    seconds: number,
    { owner, interval, times = interval === undefined ? 1 : Infinity }: Options = {},
  ): { cancel(): void } {
    const entry: Entry = {
      call,
      left: seconds,
      interval: interval ?? 0,
      times,
      owner,
      cancelled: false,
      fresh: true,
    };
    // What is destroyed never runs again.
    if (owner?.isValid !== false) this.entries.push(entry);
    return {
      cancel: () => {
        entry.cancelled = true;
      },
    };
  }

  cancel(owner: Component, call?: (dt: number) => void): void {
    for (const entry of this.entries) {
      if (entry.owner === owner && (!call || entry.call === call)) entry.cancelled = true;
    }
  }

  clear(): void {
    for (const entry of this.entries) entry.cancelled = true;
    this.entries = [];
  }

  /** Runs what is due: the earlier first, and in the order of their making when due together. */
  step(dt: number): void {
    const running = this.entries.filter(runs);
    for (const entry of running) {
      entry.left -= dt;
      entry.fresh = false;
    }
    for (;;) {
      let next: Entry | undefined;
      for (const entry of running) {
        if (entry.cancelled || entry.fresh || entry.left > hair || !runs(entry)) continue;
        if (!next || entry.left < next.left - hair) next = entry;
      }
      if (!next) break;
      this.run(next, dt);
    }
    this.entries = this.entries.filter((entry) => !entry.cancelled);
  }

  private run(entry: Entry, dt: number): void {
    entry.times--;
    if (entry.times <= 0) entry.cancelled = true;
    // Without an interval it runs once a frame.
    if (entry.interval > 0) entry.left += entry.interval;
    else entry.fresh = true;
    guard(() => entry.call(entry.interval || dt));
  }
}

export const schedules = new Timetable();
export const timers = new Timetable();

/** Calls back after some seconds of real play, also while the game is paused. */
export const after = (seconds: number, call: () => void): { cancel(): void } =>
  timers.add(call, seconds);

/** Calls back every so many seconds, also while the game is paused. */
export const every = (seconds: number, call: () => void): { cancel(): void } =>
  timers.add(call, seconds, { interval: seconds });
