import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level64 } from './level64';

/** The three who are still at work. */
export class dragHHG extends ScenePiece<level64> {
  private readonly tapped: Gestures = {
    tap: () => this.level.clickObject(this.node),
    tapTravel: 30,
  };

  protected readonly rules: Record<string, Gestures> = {
    Nan: { ...this.tapped, answers: { chair: 'ownChair', Nv: 'seat' } },
    Tong: { ...this.tapped, answers: { chair: 'grownUps', Nan: 'tong1', Nv: 'seat' } },
    Nv: {
      ...this.tapped,
      answers: { Nan: 'seat', Tong: 'seat' },
      drop: { 1: () => void this.level.changeNv() },
      stuck: () => this.level.isChangeNv,
    },
  };
}
