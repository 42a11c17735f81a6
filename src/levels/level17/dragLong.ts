// 龙 for the ear, 聋 for the dog.
import { type Gestures, ScenePiece } from '../baseScript/ScenePiece';
import type { level17 } from './level17';

export class dragLong extends ScenePiece<level17> {
  protected readonly rules: Record<string, Gestures> = {
    LongWord: { drop: { 1: () => void this.level.changeLong() } },
    LongWord2: { drop: { 3: () => void this.level.changeDog() } },
  };
}
