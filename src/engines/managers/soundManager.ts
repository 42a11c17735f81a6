import { audio, type Sound } from '../../stage/audio';
import { type Bundle, bundles } from '../../stage/bundles';
import { services } from '../core';
import { superManager } from '../libs/superManager';
import { VIBRATE_TYPE } from '../services/miniGameContent/miniApp';

export const SOUND_LOCAL_KEY = 'sound-manager-key';
export const menuMusic = 'mainSound/dating';

interface SoundSettings {
  sound: boolean;
  vibrate: boolean;
}
const areSettings = (value: unknown): value is SoundSettings => {
  const { sound, vibrate } = (value ?? {}) as Partial<SoundSettings>;
  return typeof sound === 'boolean' && typeof vibrate === 'boolean';
};

/** Stands for a clip that is not there, so that its end is told all the same. */
const nothing: Sound = { file: '', seconds: 0 };

/** Plays clips by their path: the bundle, "/", the clip. */
export class soundManager extends superManager {
  className = '声音管理';
  m_soundEnabled = true;
  m_vibrateEnabled = true;
  readonly soundBundleMap = new Map<string, Bundle>();
  private musicVolume = 1;
  private lastMusic = '';

  override async loadManager(): Promise<void> {
    await super.loadManager();
    this.onReadSetting();
  }

  // ---- the player's switches

  onReadSetting(): void {
    const stored = services().localStorageSrv.getRecord(SOUND_LOCAL_KEY, areSettings);
    this.m_soundEnabled = stored?.sound ?? true;
    this.m_vibrateEnabled = stored?.vibrate ?? true;
  }
  onSetWriteSetting(): void {
    const { m_soundEnabled: sound, m_vibrateEnabled: vibrate } = this;
    services().localStorageSrv.setStorage(SOUND_LOCAL_KEY, JSON.stringify({ sound, vibrate }));
  }
  isSoundEnabled(): boolean {
    return this.m_soundEnabled;
  }
  isVibrateEnabled(): boolean {
    return this.m_vibrateEnabled;
  }
  setSoundEnabled(on: boolean): void {
    this.m_soundEnabled = on;
    if (!on) this.stopMusic();
    this.onSetWriteSetting();
  }
  setVibrateEnabled(on: boolean): void {
    this.m_vibrateEnabled = on;
    this.onSetWriteSetting();
  }
  /** How loud the music is, from 0 to 1. */
  get Volume(): number {
    return this.musicVolume;
  }
  set Volume(volume: number) {
    if (!this.m_soundEnabled) return;
    this.musicVolume = volume;
    audio.musicVolume = volume;
  }

  // ---- bundles

  /**
   * Without a name: the shared clips, and with them the music of the main menu. Levels that share a
   * bundle name their prefab. Never fails.
   */
  async loadSoundBundle(bundleName = '', aloneBundle = '', prefab = ''): Promise<void> {
    const isShared = !bundleName && !aloneBundle;
    const name = aloneBundle || bundleName || 'mainSound';
    try {
      this.soundBundleMap.set(name, await bundles.load(name, prefab));
      // Over a slow line they can come when the first level is being played.
      if (isShared && !XqCore.Canvas()?.find('GamePlayLayer')) this.playMusic(menuMusic);
    } catch (error) {
      console.warn(aloneBundle ? '加载独立分包' : '加载音效失败', name, error);
    }
  }
  getSoundBundle(path: string): Bundle | undefined {
    return this.soundBundleMap.get(path.split('/')[0]);
  }
  getSoundUrl(path: string): string {
    return path.slice(path.indexOf('/') + 1);
  }

  private clipOf(path: string): Sound | undefined {
    const bundle = path.includes('/') ? this.getSoundBundle(path) : undefined;
    const clip = bundle?.sounds.get(this.getSoundUrl(path));
    if (bundle && !clip) {
      console.warn('#1882028', path);
      console.info('存在音频问题');
    }
    return clip;
  }

  // ---- playing

  playMusic(path: string): void {
    const clip = this.m_soundEnabled ? this.clipOf(path) : undefined;
    if (!clip) return;
    audio.playMusic(clip, this.musicVolume);
    this.lastMusic = path;
  }
  stopMusic(): void {
    audio.stopMusic();
  }
  /** A level's music ends with it; that of the main menu plays on under the next one. */
  stopLevelMusic(): void {
    if (this.lastMusic !== menuMusic) this.stopMusic();
  }

  /**
   * Gives an id to stop, pause or resume the clip by, or nothing when nothing plays. `onEnd` runs
   * in every case: levels go on from there.
   */
  async playSound(path: string, onEnd?: () => void): Promise<number | undefined> {
    const clip = this.clipOf(path);
    if (!clip) {
      if (onEnd) void audio.play(nothing, 0, onEnd);
      return undefined;
    }
    const id = audio.play(clip, this.m_soundEnabled ? 1 : 0, onEnd);
    // A line that is not heard can still be read, and stopped.
    return this.m_soundEnabled || clip.text ? id : undefined;
  }
  stopSound(id: number | undefined): void {
    if (id !== undefined) audio.stop(id);
  }
  pauseSound(id: number | undefined): void {
    if (id !== undefined) audio.pause(id);
  }
  resumeSound(id: number | undefined): void {
    if (id !== undefined) audio.resume(id);
  }
  stopAllEffects(): void {
    audio.stopEffects();
  }
  stopAllSound(): void {
    audio.stopAll();
  }

  playVibrate(): void {
    if (this.m_vibrateEnabled)
      services().miniGameSrv.getAppApiInstance().vibrate(VIBRATE_TYPE.SHORT);
  }
}
