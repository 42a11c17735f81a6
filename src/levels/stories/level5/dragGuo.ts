import { distance } from '../../../stage/geometry';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level5 } from './level5';

/** The man in the pot, and the fire. */
export class dragGuo extends ScenePiece<level5> {
  protected readonly rules: Record<string, Gestures> = {
    Ren1: {
      drop: { 3: () => void this.level.burnRen(), 4: () => this.eats() },
      answers: { Huo: 'hot' },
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

  /** Let go anywhere: out of the pot he is, or back in it. */
  private let(): void {
    const { level, node, prePos } = this;
    if (level.isChangeGuo) {
      level.asks();
      return;
    }
    if (prePos && distance(node.position, prePos) < 50) {
      this.goHome();
      level.sound('hungry');
    } else level.changeManAndGuo();
  }

  private eats(): void {
    if (this.level.isShou) void this.level.playerEat();
    else this.level.sound('raw');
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
