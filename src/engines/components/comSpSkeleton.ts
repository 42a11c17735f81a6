// Plays the named clips of a figure.
import type { Clip } from '../../stage/clip';
import { Component } from '../../stage/component';
import { errors, guard } from '../../stage/errors';
import type { Figure, Puppet } from '../../stage/figure';
import type { Rect } from '../../stage/geometry';
import type { Node } from '../../stage/node';

type OnEvent = (track: number, event: { data: { name: string } }) => void;

interface Play {
  name: string;
  clip: Clip;
  loop: boolean;
  time: number;
  ended: boolean;
  onComplete: (() => void)[];
  onEvent: OnEvent[];
}

/** What a figure does that lacks a clip: nothing, and it is done with that on the next frame. */
const nothing: Clip = { seconds: 0, parts: {} };

export class comSpSkeleton extends Component {
  figure: Figure | null = null;
  loop = true;
  /** 0 holds the clip. */
  timeScale = 1;
  private puppet: Puppet | null = null;
  private current: Play | null = null;
  private worn = '';

  /** The name of the clip; setting it begins that clip. */
  get animation(): string {
    return this.current?.name ?? '';
  }
  set animation(name: string) {
    this.begin(name, this.loop);
  }

  get skin(): string {
    return this.worn;
  }
  set skin(skin: string) {
    this.worn = skin;
    this.puppet?.wear?.(skin);
  }

  /** Where its head is seen in the world; null for what has none. */
  get head(): Rect | null {
    return this.puppet?.head?.() ?? null;
  }

  override onLoad(): void {
    this.dress();
  }

  /** Makes the parts, also of a figure that was never shown. */
  dress(): Puppet | null {
    if (!this.puppet && this.figure) {
      const before = new Set(this.node.children);
      this.puppet = this.figure.make(this.node);
      for (const part of this.node.children) if (!before.has(part)) part.made = true;
      if (this.worn) this.puppet.wear?.(this.worn);
      this.show();
    }
    return this.puppet;
  }

  /** `playAnimation('Gou_Chi').onComplete(1, …).start(false)`, in any order. */
  playAnimation(name: string) {
    const play = this.begin(name, false);
    const builder = {
      start: (loop = false) => {
        play.loop = loop;
        return builder;
      },
      onComplete: (_count: number, call: () => void) => {
        play.onComplete.push(call);
        return builder;
      },
      onEvent: (_count: number, call: OnEvent) => {
        play.onEvent.push(call);
        return builder;
      },
    };
    return builder;
  }

  /** Resolves when the clip has played to its end; never when another one replaces it. */
  play(name: string): Promise<void> {
    return new Promise((resolve) => this.playAnimation(name).onComplete(1, resolve));
  }

  /** Seconds that the clip just begun lasts. */
  getCurrAnimationEndTime(): number {
    return this.current?.clip.seconds ?? 0;
  }

  /** Stops; the figure keeps its pose. */
  clearTracks(): void {
    this.current = null;
  }

  private begin(name: string, loop: boolean): Play {
    const clip = this.figure?.clips[name];
    if (!clip) errors.report(new Error(`"${this.node.name}" has no clip "${name}"`));
    this.current = {
      name,
      clip: clip ?? nothing,
      loop,
      time: 0,
      ended: false,
      onComplete: [],
      onEvent: [],
    };
    this.show();
    return this.current;
  }

  override animate(dt: number): void {
    const play = this.current;
    if (!play || play.ended || this.timeScale === 0) return;
    const { seconds } = play.clip;
    const before = play.time;
    const now = before + dt * this.timeScale;
    const rounds = seconds > 0 ? Math.floor(now / seconds + 1e-9) : 1;
    play.ended = rounds > 0 && !(play.loop && seconds > 0);
    play.time = Math.max(0, now - rounds * seconds);
    this.show();
    this.tellEvents(play, before, now);
    if (rounds > 0) this.tellEnd(play);
  }

  /** The moments between two times, which can lie in two rounds. */
  private tellEvents({ clip, ended, onEvent }: Play, from: number, to: number): void {
    const { seconds, events = {} } = clip;
    const rounds = ended ? 1 : Math.ceil(to / seconds);
    for (let round = 0; round < rounds; round++) {
      for (const [name, at] of Object.entries(events)) {
        const time = (round + at) * seconds;
        if (time < from || (time >= to && !ended)) continue;
        for (const call of onEvent) guard(() => call(0, { data: { name } }));
      }
    }
  }

  /** Once: a loop goes on, but whoever waits hears of its first end only. */
  private tellEnd(play: Play): void {
    const { onComplete } = play;
    play.onComplete = [];
    for (const call of onComplete) guard(call);
  }

  private show(): void {
    const { current, puppet } = this;
    if (!current || !puppet || current.clip === nothing) return;
    const { clip, time, ended } = current;
    puppet.pose(clip, ended ? 1 : Math.min(1, time / clip.seconds));
  }

  override takeValuesOf(other: comSpSkeleton, node: Node): void {
    super.takeValuesOf(other, node);
    // The clone makes its own parts and owes nothing to those who wait for the model.
    this.puppet = null;
    if (this.current) this.current = { ...this.current, onComplete: [], onEvent: [] };
  }
}
