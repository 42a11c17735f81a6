import { Collider } from '../../../stage/contacts';
import { polygonsOverlap } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level69 } from './level69';

/** The merchant. */
const shang = 3;

/** The boxes, what comes out of them, and the halves of the cake. */
export class dragJingShang extends ScenePiece<level69> {
  protected readonly rules: Record<string, Gestures> = {
    he_1: this.box(),
    he_2: this.box(),
    he_3: this.box(),
    shi: this.item('shi', () => this.level.shiToShang()),
    jin: this.item('jin', () => this.level.jinToShang()),
    gao: this.item('gao', () => this.level.gaoToShang()),
    gaoCopy1: this.item('qie_gao_2dao', () => this.level.qieGaoToShang('gaoCopy1')),
    gaoCopy2: this.item('qie_gao_2dao', () => this.level.qieGaoToShang('gaoCopy2')),
  };

  private box(): Gestures {
    return {
      fixed: true,
      swipe: { to: 'any', over: 15, run: () => void this.level.opensBox(this.node) },
      tap: () => this.level.heHuangDong(this.node),
      tapTravel: 15,
    };
  }

  /** The mere touch of the merchant is a gift. */
  private item(line: string, given: () => unknown): Gestures {
    const gives = () => {
      if (!this.level.canMove) return;
      this.canMove = false;
      given();
    };
    return { contact: { [shang]: gives }, tap: () => this.level.sound(line), tapTravel: 30 };
  }

  override moveComponentStart(event: TouchEvent): void {
    this.isFelt(true);
    super.moveComponentStart(event);
  }

  /** What only passes him on its way home is not for him. */
  override goHome(): void {
    const [own, his] = [this.node, this.level.child('shang')].map((node) => node.get(Collider));
    if (own && his) this.isFelt(polygonsOverlap(own.worldPoints, his.worldPoints));
    super.goHome();
  }

  private isFelt(isOn: boolean): void {
    const own = this.node.get(Collider);
    if (own) own.enabled = isOn;
  }

  /** What another finger has locked meanwhile still goes home, unless he has it. */
  override moveComponentEnd(event: TouchEvent): void {
    const isLocked = !this.takesTouch();
    super.moveComponentEnd(event);
    if (isLocked && this.canMove) this.goHome();
  }
  override moveComponentGone(): void {
    super.moveComponentGone();
    if (!this.takesTouch() && this.canMove) this.goHome();
  }
}
