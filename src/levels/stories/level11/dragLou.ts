// 梯, 绳, and the two parts that can be pulled off 绳.
import type { Point } from '../../../stage/geometry';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level11 } from './level11';

export class dragLou extends ScenePiece<level11> {
  private readonly parts: Record<string, Gestures> = {
    Ti2: {
      drop: {
        1: () => void this.level.showTiOrSheng(this.node),
        2: () => void this.level.showDianTi(this.node),
      },
    },
    Sheng3: { drop: { 1: () => void this.level.showTiOrSheng(this.node) } },
    sheng_3: this.part('isSiOut'),
    sheng_4: this.part('isKouOut'),
  };

  /** 电 and 梯 come together, whichever of them is carried. */
  protected get rules(): Record<string, Gestures> {
    const { parts, level } = this;
    if (!level.isDian) return parts;
    const toDian = { 0: () => void level.showDianTi(this.node) };
    return {
      Ti2: { drop: { ...parts.Ti2.drop, ...toDian }, joins: true },
      Sheng3: { drop: { 0: () => this.meetsTi() }, joins: true },
    };
  }
  private meetsTi(): void {
    this.goHome();
    void this.level.showDianTi(this.level.child('Ti2'));
  }

  private part(isOut: 'isSiOut' | 'isKouOut'): Gestures {
    const run = (finger: Point) => void this.pullOff(isOut, finger);
    return { fixed: true, swipe: { to: 'any', over: 100, run } };
  }

  private async pullOff(isOut: 'isSiOut' | 'isKouOut', finger: Point): Promise<void> {
    const { level, node } = this;
    await level.locked(async () => {
      level.sound('off');
      level.rim(node.name);
      await level.move(node, 0.3, { ...node.parent?.fromWorld(finger), opacity: 0 });
    });
    level[isOut] = true;
    (level.piece('Sheng3') as dragLou).goBack();
    level.hide(node);
  }

  /** 绳 that lacks a part is no rope any more: it returns and stays, until it is 电. */
  goBack(): void {
    // Not as a piece goes home: what is left keeps its rim.
    void this.level.move(this.node, 0.2, this.prePos ?? {});
    this.canMove = this.level.isDian;
  }
}
