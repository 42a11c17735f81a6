/*
 * Tells by the name of a piece what dropping and tapping it does, and passes the calls on to
 * level43. The numbers under drop are box tags from scene.ts: 0 is the felt of the ring, 7 the
 * place beside Woman and 6 the place beside Man.
 */
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level43 } from './level43';

/** Whoever dares to fight; two of them fit together. */
export class dragJianKe extends ScenePiece<level43> {
  /**
   * These fields must stand before alone and rules, which read them while the object is being
   * built.
   */
  private readonly fight = () => this.level.setNodeInBettle(this.node);
  private readonly marry = () => void this.level.changeWordNan(this.node);
  private readonly tap = () => this.level.clickObject(this.node);

  /**
   * Man and Woman replace drop as a whole, so they have to repeat the entry for 0 to be able to
   * fight.
   */
  private readonly alone: Gestures = { drop: { 0: this.fight }, tap: this.tap, tapTravel: 30 };

  /** Side by side some are characters too, or a saying. */
  protected readonly rules: Record<string, Gestures> = {
    Man: {
      ...this.alone,
      drop: { 0: this.fight, 7: this.marry },
      answers: { Old: 'showsOff', Child: 'showsOff' },
    },
    Woman: {
      ...this.alone,
      drop: { 0: this.fight, 6: this.marry },
      answers: { Old: 'granny', Child: 'clever' },
    },
    Old: { ...this.alone, answers: { Man: 'showsOff', Woman: 'granny', Child: 'allAges' } },
    Child: { ...this.alone, answers: { Man: 'showsOff', Woman: 'clever', Old: 'allAges' } },
    Nan: { ...this.alone, answers: { Old: 'clickLao', Child: 'clickShao' } },
  };
}
