import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level43 } from './level43';

/** Whoever dares to fight; two of them fit together. */
export class dragJianKe extends ScenePiece<level43> {
  private readonly fight = () => this.level.setNodeInBettle(this.node);
  private readonly marry = () => void this.level.changeWordNan(this.node);
  private readonly tap = () => this.level.clickObject(this.node);

  protected readonly rules: Record<string, Gestures> = {
    Man: { drop: { 0: this.fight, 7: this.marry }, tap: this.tap, tapTravel: 30 },
    Woman: { drop: { 0: this.fight, 6: this.marry }, tap: this.tap, tapTravel: 30 },
    '*': {
      drop: { 0: this.fight },
      tap: this.tap,
      tapTravel: 30,
      answers: { Man: 'seeksHer', Woman: 'seeksHim' },
    },
  };
}
