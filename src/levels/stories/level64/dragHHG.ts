import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level64 } from './level64';

/** The three who are still at work. */
export class dragHHG extends ScenePiece<level64> {
  private readonly tapped: Gestures = {
    tap: () => this.level.clickObject(this.node),
    tapTravel: 30,
  };

  protected get rules(): Record<string, Gestures> {
    const { isChangeNv } = this.level;
    const Nv = isChangeNv ? 'sits' : 'seat';
    const chair = isChangeNv ? {} : { Nan: { chair: 'ownChair' }, Tong: { chair: 'grownUps' } };
    return {
      Nan: { ...this.tapped, answers: { ...chair.Nan, Nv } },
      Tong: { ...this.tapped, answers: { ...chair.Tong, Nan: 'tong1', Nv } },
      Nv: {
        ...this.tapped,
        answers: { Nan: Nv, Tong: Nv },
        drop: { 1: () => void this.level.changeNv() },
        stuck: () => isChangeNv,
      },
    };
  }
}
