// Which sounds play, on the stage's own clock. The host half only makes them heard, so a level
// behaves the same with the sound off, in a test and before the first touch.
import { guard } from './errors';

/** What is played: a file by its name, and how long it lasts. */
export interface Sound {
  file: string;
  seconds: number;
  volume?: number;
  speed?: number;
  /** What is said. A line keeps its length when nobody can hear it, so that it can be read. */
  text?: string;
  /** What is written, where that is not what is said. */
  caption?: string;
  voice?: string;
  /** How fast it is said, where that is not up to the voice. */
  rate?: number;
}

export interface Speaker {
  /** False before the first touch, in a test, and on a device without sound. */
  canPlay(clip: Sound): boolean;
  play(id: number, clip: Sound, loop: boolean, volume: number): void;
  pause(id: number): void;
  resume(id: number): void;
  stop(id: number): void;
  setVolume(id: number, volume: number): void;
}

const silence: Speaker = {
  canPlay: () => false,
  play() {},
  pause() {},
  resume() {},
  stop() {},
  setVolume() {},
};

interface Playing {
  clip: Sound;
  left: number;
  paused: boolean;
  /** Whoever said it says something else by now. */
  cut?: boolean;
  onEnd: (() => void) | undefined;
}

interface Wanted {
  clip: Sound;
  volume: number;
  onStart: (id: number) => void;
  onEnd: (() => void) | undefined;
}

class Audio {
  speaker = silence;
  private readonly effects = new Map<number, Playing>();
  private wanted: Wanted[] = [];
  private music: { id: number; clip: Sound; loud: number } | null = null;
  private lastId = 0;
  /** The whole game stands still: what begins now is heard later. */
  private frozen = false;
  /** Who only now begins to speak waits with the others. */
  private hushed = false;

  /** Starts after the handler that asks for it; the id comes with the start. */
  play(clip: Sound, volume = 1, onEnd?: () => void): Promise<number> {
    return new Promise((onStart) => {
      this.wanted.push({ clip, volume, onStart, onEnd });
    });
  }

  /** Lines on their way, for the captions. */
  get speaking(): Sound[] {
    return [...this.effects.values()].flatMap(({ clip, cut }) => (clip.text && !cut ? [clip] : []));
  }

  /** Nobody says two things at once. What waits for the end of the older line still hears of it. */
  private interrupt({ text, voice }: Sound): void {
    if (!text || !voice) return;
    for (const [id, one] of this.effects) {
      if (one.clip.voice !== voice || one.cut) continue;
      one.cut = true;
      this.speaker.stop(id);
    }
  }

  step(dt: number): void {
    for (const [id, one] of [...this.effects]) {
      if (one.paused) continue;
      one.left -= dt;
      if (one.left > 1e-9) continue;
      this.effects.delete(id);
      const { onEnd } = one;
      if (onEnd) guard(onEnd);
    }
    const { wanted } = this;
    this.wanted = [];
    for (const { clip, volume, onStart, onEnd } of wanted) {
      this.interrupt(clip);
      const id = ++this.lastId;
      const heard = volume > 0 && this.speaker.canPlay(clip);
      const left = heard || clip.text ? clip.seconds / (clip.speed ?? 1) : 0;
      this.effects.set(id, { clip, left, paused: false, onEnd });
      if (heard) guard(() => this.speaker.play(id, clip, false, volume * (clip.volume ?? 1)));
      if (this.hushed && clip.text) this.pause(id);
      onStart(id);
    }
  }

  stop(id: number): void {
    if (this.effects.delete(id)) this.speaker.stop(id);
  }
  pause(id: number): void {
    const one = this.effects.get(id);
    if (!one || one.paused) return;
    one.paused = true;
    if (!this.frozen) this.speaker.pause(id);
  }
  resume(id: number): void {
    const one = this.effects.get(id);
    if (!one?.paused) return;
    one.paused = false;
    if (!this.frozen) this.speaker.resume(id);
  }
  stopEffects(): void {
    this.hushed = false;
    for (const id of [...this.effects.keys()]) this.stop(id);
  }
  pauseEffects(): void {
    this.hushed = true;
    for (const id of this.effects.keys()) this.pause(id);
  }
  resumeEffects(): void {
    this.hushed = false;
    for (const id of this.effects.keys()) this.resume(id);
  }

  /** One piece of music at a time, in a loop. */
  playMusic(clip: Sound, volume = 1): void {
    this.stopMusic();
    this.music = { id: ++this.lastId, clip, loud: volume };
    this.speaker.play(this.music.id, clip, true, volume);
    if (this.frozen) this.speaker.pause(this.music.id);
  }
  stopMusic(): void {
    if (this.music) this.speaker.stop(this.music.id);
    this.music = null;
  }
  get musicPlaying(): Sound | null {
    return this.music?.clip ?? null;
  }
  /** Can be tweened, for a fade. */
  get musicVolume(): number {
    return this.music?.loud ?? 0;
  }
  set musicVolume(volume: number) {
    if (!this.music) return;
    this.music.loud = volume;
    this.speaker.setVolume(this.music.id, volume);
  }

  stopAll(): void {
    this.stopEffects();
    this.stopMusic();
  }

  freeze(): void {
    this.frozen = true;
    for (const id of this.playingIds()) this.speaker.pause(id);
  }
  thaw(): void {
    this.frozen = false;
    for (const id of this.playingIds()) this.speaker.resume(id);
  }
  private playingIds(): number[] {
    const ids = [...this.effects].flatMap(([id, { paused }]) => (paused ? [] : [id]));
    return this.music ? [...ids, this.music.id] : ids;
  }

  clear(): void {
    this.stopAll();
    this.wanted = [];
    this.frozen = false;
  }
}

export const audio = new Audio();
