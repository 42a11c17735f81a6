import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level223 } from './level223';

export const virusTag = 4;

/** A program on the desktop: a tap starts it, a long press offers to delete it. */
export class dragMove_223 extends ScenePiece<level223> {
  /** 1 is the hammer, 2 the shield, 3 the gift, 4 what comes of hammer and shield. */
  tagNum = 0;
  /** The finger has taken the delete button away, and offers no other one. */
  private hasHidden = false;

  private get drops(): Gestures['drop'] {
    const { level, tagNum } = this;
    if (tagNum > 2) return {};
    const [partner, name] = tagNum === 1 ? [2, 'dun'] : [1, 'chui'];
    const onVirus = () => {
      this.goHome();
      void level.startProgram(this);
    };
    return { [partner]: () => void level.merge(this, name), [virusTag]: onVirus };
  }

  protected get rules(): Record<string, Gestures> {
    const { level, node, tagNum } = this;
    const hold = { seconds: 0.5, run: () => level.offerDelete(node) };
    return {
      '*': {
        grab: () => {
          this.hasHidden = level.yinChangDelBtnEvent();
        },
        stuck: () => level.huangDongNode === node,
        tap: () => void level.startProgram(this),
        tapTravel: 30,
        drop: this.drops,
        ...(tagNum < 4 && !this.hasHidden ? { hold } : {}),
      },
    };
  }
}
