// What is heard of a word grid.
import { managers } from '../../engines/gameEngine';
import { clipsOf, type LevelRecord } from '../record';
import { clipFolder } from './clips';

/** The clips of a level's own bundle. */
export class Voice {
  constructor(private readonly record: LevelRecord) {}

  /**
   * Nothing is put between folder and clip, so a slash there has to come from clipFolder.
   */
  private pathOf(clip: string): string {
    return `${clipsOf(this.record)}/${clipFolder(this.record)}${clip}`;
  }

  play(clip: string, onEnd?: () => void): void {
    void managers().soundMgr.playSound(this.pathOf(clip), onEnd);
  }

  /**
   * How long the clip is heard: 3 s at speed 1.5 last 2 s. One that isn't found in its bundle
   * counts as 0.
   */
  secondsOf(clip: string): number {
    const { soundMgr } = managers();
    const path = this.pathOf(clip);
    const sound = soundMgr.getSoundBundle(path)?.sounds.get(soundMgr.getSoundUrl(path));
    return sound ? sound.seconds / (sound.speed ?? 1) : 0;
  }
}
