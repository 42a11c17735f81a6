// Makes the sounds of the stage heard. Browsers stay silent until the first touch.
import { audio, type Sound, type Speaker } from '../stage/audio';
import { download } from './download';
import {
  freeVoice,
  pauseSpeaking,
  resumeSpeaking,
  speak,
  speaksMandarin,
  stopSpeaking,
} from './speech';

interface Playing {
  sound: Sound;
  loop: boolean;
  volume: number;
  gain: GainNode | null;
  /**
   * Null while the file is on its way and during a pause, so it also tells whether there is
   * anything to stop.
   */
  source: AudioBufferSourceNode | null;
  isPaused: boolean;
  /**
   * The context's time when the present source began; the time since then is added to played at a
   * pause.
   */
  startedAt: number;
  /** Seconds of the file that were played before the last pause. */
  played: number;
}

/** The files that came with the packs, by name. */
const files = new Map<string, ArrayBuffer>();
/**
 * Holds promises instead of finished sounds, so that a second play during the decoding shares the
 * work.
 */
const buffers = new Map<string, Promise<AudioBuffer>>();
/** Where music lies, which is too large for a pack. */
const musicFolder = 'music';

/** Returns what gives the memory back. */
export function addSoundFile(name: string, data: ArrayBuffer): () => void {
  files.set(name, data);
  return () => {
    // Another file may have taken the name since; then it is not ours to remove.
    if (files.get(name) !== data) return;
    files.delete(name);
    buffers.delete(name);
  };
}

export class PageSpeaker implements Speaker {
  private readonly context = new AudioContext();
  private readonly playing = new Map<number, Playing>();
  /** The line that the device's own voice says. */
  private spoken = 0;
  private isVoicePaused = false;

  constructor() {
    audio.speaker = this;
    // A phone refuses during a call, say; the next touch asks again.
    const resume = () => this.context.resume().catch(() => {});
    const wake = () => {
      // A hidden page was put to sleep on purpose and must not be woken by a key.
      if (this.context.state !== 'running' && !document.hidden) void resume();
    };
    for (const kind of ['pointerdown', 'pointerup', 'keydown']) window.addEventListener(kind, wake);
    for (const kind of ['pointerup', 'touchend', 'click']) window.addEventListener(kind, freeVoice);
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) void this.context.suspend();
      else void resume();
      this.guideVoice();
    });
  }

  private pauseVoice(id: number, isPaused: boolean): void {
    // Pause and resume come here with any sound's number; only that of the spoken line may touch
    // the voice.
    if (id !== this.spoken) return;
    this.isVoicePaused = isPaused;
    this.guideVoice();
  }

  /** The device's voice goes on only when the game does and somebody looks. */
  private guideVoice(): void {
    if (document.hidden || this.isVoicePaused) pauseSpeaking();
    else resumeSpeaking();
  }

  canPlay({ file, text }: Sound): boolean {
    return this.context.state === 'running' && (files.has(file) || (!!text && speaksMandarin()));
  }

  play(id: number, sound: Sound, loop: boolean, volume: number): void {
    // A spoken line gets no entry in the map: its number alone leads later calls to the voice. A
    // pause left over from the line before is lifted.
    if (sound.text && speaksMandarin()) {
      speak(sound, volume);
      this.spoken = id;
      this.isVoicePaused = false;
      return;
    }
    const one: Playing = {
      sound,
      loop,
      volume,
      gain: null,
      source: null,
      isPaused: false,
      startedAt: 0,
      played: 0,
    };
    // Entered before the file is there, so that stop, pause and volume already work while it
    // loads.
    this.playing.set(id, one);
    void this.begin(id, one);
  }

  private buffer({ file }: Sound): Promise<AudioBuffer> {
    let buffer = buffers.get(file);
    if (!buffer) {
      const data = files.get(file);
      // Decoding takes the bytes away from the buffer it gets. The copy keeps the original for
      // another decoding.
      const bytes = data ? Promise.resolve(data.slice(0)) : fetchMusic(file);
      buffer = bytes.then((found) => this.context.decodeAudioData(found));
      buffers.set(file, buffer);
      // A failure is forgotten, so that the next play tries again instead of getting the same
      // refusal.
      buffer.catch(() => buffers.delete(file));
    }
    return buffer;
  }

  private async begin(id: number, one: Playing): Promise<void> {
    // A pause and a resume during the wait leave two of these under way. The first to get here
    // sets the source, and the other turns back.
    const buffer = await this.buffer(one.sound).catch(() => null);
    // Stopped or paused while the file was on its way.
    if (!buffer || this.playing.get(id) !== one || one.source || one.isPaused) return;
    // A source can be started only once, so going on after a pause takes a new one.
    const source = this.context.createBufferSource();
    one.gain = this.context.createGain();
    one.gain.gain.value = one.volume;
    source.buffer = buffer;
    source.loop = one.loop;
    source.playbackRate.value = one.sound.speed ?? 1;
    source.connect(one.gain).connect(this.context.destination);
    source.onended = () => {
      // The end is also reported after a pause has stopped the source. By then it is no longer the
      // current one, and the entry stays for the resume.
      if (one.source === source) this.playing.delete(id);
    };
    one.source = source;
    one.startedAt = this.context.currentTime;
    // A loop may have played longer than its file: 20 seconds of one that lasts 9 go on at 2.
    source.start(0, one.played % buffer.duration);
  }

  pause(id: number): void {
    this.pauseVoice(id, true);
    const one = this.playing.get(id);
    if (!one) return;
    // Marked even when there is no source yet, which keeps a file that is still loading from
    // starting.
    one.isPaused = true;
    if (!one.source) return;
    const { source } = one;
    one.source = null;
    // Counted in seconds of the file: one second at speed 2 adds 2.
    one.played += (this.context.currentTime - one.startedAt) * (one.sound.speed ?? 1);
    source.stop();
  }

  resume(id: number): void {
    this.pauseVoice(id, false);
    const one = this.playing.get(id);
    if (!one) return;
    one.isPaused = false;
    // A sound that was not paused still has its source and is not started twice.
    if (!one.source) void this.begin(id, one);
  }

  stop(id: number): void {
    if (id === this.spoken) stopSpeaking();
    this.playing.get(id)?.source?.stop();
    // This also calls off a start that still waits for its file, as it no longer finds its entry.
    this.playing.delete(id);
  }

  setVolume(id: number, volume: number): void {
    const one = this.playing.get(id);
    if (!one) return;
    // Kept for a sound without a gain too: the next start reads it from here.
    one.volume = volume;
    if (one.gain) one.gain.gain.value = volume;
  }
}

/**
 * Defined below the class that uses it, which works because it is first called when a sound plays.
 */
const fetchMusic = (file: string): Promise<ArrayBuffer> =>
  download(`${musicFolder}/${file}.mp3`, { priority: 'low' });
