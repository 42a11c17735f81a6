// 龙 for the ear, 聋 for the dog.
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level17 } from './level17';

export class dragLong extends ScenePiece<level17> {
  protected readonly rules: Record<string, Gestures> = {
    LongWord: {
      drop: { 1: () => void this.level.changeLong() },
      answers: { Dog: 'brave', Ren: 'hasEars', LingClick: 'hasEars' },
      tap: () => this.level.sound('hasEars'),
      tapTravel: 30,
    },
    LongWord2: {
      drop: { 3: () => void this.level.changeDog() },
      answers: { Ren1: 'notMine', LingClick: 'noEars' },
      tap: () => this.level.sound('notMine'),
      tapTravel: 30,
    },
    Er: {
      drop: { 0: () => this.meet(), 5: () => this.meet() },
      answers: { Ren: 'notMine', Dog: 'hasEars', LingClick: 'noEars' },
      tap: () => this.level.sound('hasEars'),
      tapTravel: 30,
    },
  };

  /** 耳 can also come to 龙, or to the dragon that has none to give yet. */
  private meet(): void {
    const { level } = this;
    this.goHome();
    if (level.clickLongNum < 3) level.sound('unfinished');
    else void level.changeLong();
  }
}
