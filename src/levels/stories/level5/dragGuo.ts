import { boxContains } from '../../../stage/geometry';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level5 } from './level5';

/** The man in the pot, and the fire. */
export class dragGuo extends ScenePiece<level5> {
  protected readonly rules: Record<string, Gestures> = {
    Ren1: {
      drop: { 3: () => void this.level.burnRen(), 4: () => void this.level.playerEat() },
      tap: () => this.let(),
      stays: true,
    },
    Huo: {
      drop: { 2: () => this.heats() },
      answers: { Ren1: 'hot' },
      tap: () => this.level.sound('crackle'),
      tapTravel: 30,
    },
  };

  /** Let go anywhere but on the fire, he is out of the pot. */
  private let(): void {
    const { level, node } = this;
    if (boxContains(level.child('Huo').ownBox, node.worldPosition)) level.sound('hot');
    else if (!level.isChangeGuo) level.changeManAndGuo();
  }

  private heats(): void {
    const { level } = this;
    if (level.isChangeGuo) void level.changeFire();
    else {
      this.goHome();
      level.sound('dont');
    }
  }
}
