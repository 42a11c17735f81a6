import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level69 } from './level69';

/** The merchant. */
const shang = 3;

/** The boxes, what comes out of them, and the halves of the cake. */
export class dragJingShang extends ScenePiece<level69> {
  protected readonly rules: Record<string, Gestures> = {
    he_1: this.box(() => this.level.shiMoveTarget()),
    he_2: this.box(() => this.level.jinMoveTarget()),
    he_3: this.box(() => this.level.gaoMoveTarget()),
    shi: this.item('shi', () => this.level.shiToShang()),
    jin: this.item('jin', () => this.level.jinToShang()),
    gao: this.item('knife', () => this.level.gaoToShang()),
    gaoCopy1: this.item('qie_gao_2dao', () => this.level.qieGaoToShang('gaoCopy1')),
    gaoCopy2: this.item('qie_gao_2dao', () => this.level.qieGaoToShang('gaoCopy2')),
  };

  /** The first time he only asks for something dearer. */
  private isRefused(): boolean {
    const isRefused = !this.node.name.startsWith('gaoCopy') && this.level.warnsFirst('dearer');
    if (isRefused) this.goHome();
    return isRefused;
  }

  private box(opened: () => unknown): Gestures {
    return {
      fixed: true,
      swipe: { to: 'any', over: 15, run: () => void this.level.opensBox(this.node, opened) },
      tap: () => this.level.heHuangDong(this.node),
      tapTravel: 15,
    };
  }

  private item(line: string, given: () => unknown): Gestures {
    return {
      drop: { [shang]: () => this.isRefused() || void given() },
      answers: { knife: 'knife' },
      tap: () => this.level.sound(line),
      tapTravel: 30,
    };
  }
}
