// 龙 for the ear, 聋 for the dog.
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level17 } from './level17';

export class dragLong extends ScenePiece<level17> {
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    // 耳 can also come to 龙, or to the dragon that has spat it out.
    const meet = () => {
      this.goHome();
      void level.changeLong();
    };
    return {
      LongWord: {
        drop: { 1: () => void level.changeLong() },
        joins: true,
        answers: { Dog: 'brave' },
      },
      LongWord2: { drop: { 3: () => void level.changeDog() }, answers: { LingClick: 'noEars' } },
      Er: {
        drop: level.canClickLong ? {} : { 0: meet, 5: meet },
        joins: true,
        answers: { LingClick: 'noEars' },
      },
    };
  }
}
