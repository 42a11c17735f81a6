// Plays the named clips of a figure.
import type { Clip } from '../../stage/clip';
import { Component } from '../../stage/component';
import { errors, guard } from '../../stage/errors';
import type { Figure, Puppet } from '../../stage/figure';
import type { Node } from '../../stage/node';

interface Play {
  name: string;
  clip: Clip;
  loop: boolean;
  time: number;
  ended: boolean;
  onComplete: (() => void)[];
  onEvent: ((track: number, event: { data: { name: string } }) => void)[];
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
  private onEveryEnd: ((name: string) => void) | null = null;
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
  setSkin(skin: string): void {
    this.skin = skin;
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
      onEvent: (
        _count: number,
        call: (track: number, event: { data: { name: string } }) => void,
      ) => {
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

  setAnimation(_track: number, name: string, loop: boolean): void {
    this.begin(name, loop);
  }
  /** Told at every end of a clip, of a looping one after each round. */
  setCompleteListener(call: ((name: string) => void) | null): void {
    this.onEveryEnd = call;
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
    play.time = now;
    const rounds = seconds > 0 ? Math.floor(play.time / seconds + 1e-9) : 1;
    if (rounds > 0) {
      if (play.loop && seconds > 0) play.time = Math.max(0, play.time - rounds * seconds);
      else play.ended = true;
    }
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

  private tellEnd(play: Play): void {
    const { onComplete } = play;
    play.onComplete = [];
    for (const call of onComplete) guard(call);
    const { onEveryEnd } = this;
    if (onEveryEnd) guard(() => onEveryEnd(play.name));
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
    this.onEveryEnd = null;
    if (this.current) this.current = { ...this.current, onComplete: [], onEvent: [] };
  }
}
