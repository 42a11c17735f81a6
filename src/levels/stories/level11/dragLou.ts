// 梯, 绳, and the two parts that can be pulled off 绳.
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level11 } from './level11';

export class dragLou extends ScenePiece<level11> {
  /** 电 and 梯 come together, whichever of them is carried. */
  private readonly dian: Gestures = {
    drop: { 0: () => this.joins() },
    tap: () => this.level.callLift(),
  };

  private readonly parts: Record<string, Gestures> = {
    Ti2: {
      drop: {
        1: () => void this.level.showTiOrSheng(this.node),
        2: () => void this.level.showDianTi(this.node),
      },
      answers: { Sheng3: 'beside', He: 'want' },
      tap: () => this.level.sound('want'),
      tapTravel: 30,
    },
    Sheng3: {
      drop: {
        1: () => void this.level.showTiOrSheng(this.node),
        2: () => this.refused(),
      },
      tap: () => this.level.frees(),
    },
    sheng_3: this.part('isSiOut'),
    sheng_4: this.part('isKouOut'),
  };

  protected get rules(): Record<string, Gestures> {
    const { parts, dian } = this;
    if (!this.level.isDian) return parts;
    const toDian = { 0: () => void this.level.showDianTi(this.node) };
    return { Ti2: { ...parts.Ti2, drop: { ...parts.Ti2.drop, ...toDian } }, Sheng3: dian };
  }

  private joins(): void {
    this.goHome();
    void this.level.showDianTi(this.level.child('Ti2'));
  }

  private part(isOut: 'isSiOut' | 'isKouOut'): Gestures {
    return {
      swipe: { to: 'any', over: 100, run: () => void this.pullOff(isOut) },
      tap: () => this.level.sound('pull'),
    };
  }

  private refused(): void {
    this.goHome();
    this.level.frees();
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.node.name.startsWith('sheng_') && this.takesTouch()) this.level.rim(this.node.name);
  }
  override moveComponentEnd(event: TouchEvent): void {
    super.moveComponentEnd(event);
    if (this.takesTouch()) this.level.rim();
  }

  private async pullOff(isOut: 'isSiOut' | 'isKouOut'): Promise<void> {
    const { level, node } = this;
    await level.locked(async () => {
      level.sound('off');
      await level.move(node, 0.3, { scale: 1.5, opacity: 0 });
      level[isOut] = true;
      level.hide(node);
      level.rim();
      (level.piece('Sheng3') as dragLou).goBack();
    });
    level.inspect();
  }

  /** 绳 that lacks a part is no rope any more: it returns and stays, until it is 电. */
  goBack(): void {
    // Not as a piece goes home: what is left keeps its rim.
    void this.level.move(this.node, 0.2, this.prePos ?? {});
    this.canMove = this.level.isDian;
  }
}
