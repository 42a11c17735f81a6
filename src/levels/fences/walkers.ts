// Who walks on a board: a node that goes straight to a place, with a figure "body".
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { tween } from '../../stage/tween';

export abstract class Walker extends Component {
  moveNode({ x, y }: Point, seconds = 0.15): void {
    if (x !== this.node.x) this.turnTo(x > this.node.x);
    tween(this.node).to(seconds, { x, y }).start();
  }
  protected turnTo(isRight: boolean): void {
    this.node.scaleX = isRight ? 1 : -1;
  }

  /** Shakes the head: there is no way. */
  baiTouAni(): void {}

  Win(): void {
    console.info('胜了');
  }
  Lose(): void {
    console.info('输了');
  }
}

/** Who is hunted. */
export class yangNode extends Walker {}

/** Who hunts. */
export class langNode extends Walker {
  /** Has not shaken the head yet. */
  private isOk = true;
  private mCurrAni = '';

  private get anim(): comSpSkeleton {
    return this.node.child('body').get(comSpSkeleton) as comSpSkeleton;
  }

  /** The clips are named by the side from which they come. */
  protected override turnTo(isRight: boolean): void {
    const clip = isRight ? 'Lang_Move_Left' : 'Lang_Move_Right';
    if (clip === this.mCurrAni) return;
    this.mCurrAni = clip;
    this.anim.playAnimation(clip).start(true);
  }

  override Win(): void {
    super.Win();
    this.anim.playAnimation('Lang_Stand').start(true);
    void managers().soundMgr.playSound('levelPVB_yang/eat');
  }

  override baiTouAni(): void {
    if (!this.isOk) return;
    this.isOk = false;
    void this.looksAround();
  }
  private async looksAround(): Promise<void> {
    await this.anim.play('Lang_Move_Left');
    await this.anim.play('Lang_Move_Right');
    this.anim.playAnimation('Lang_Stand').start(true);
  }
}

export class lieRenNode extends Walker {
  private isOk = true;

  override baiTouAni(): void {
    if (!this.isOk) return;
    this.isOk = false;
    tween(this.node)
      .to(0.1, { scaleX: -1 })
      .wait(0.5)
      .to(0.1, { scaleX: 1 })
      .wait(0.5)
      .to(0.1, { scaleX: -1 })
      .start();
  }
}

export class shipNode extends Walker {
  /** Always below those who sit in it. */
  override moveNode(position: Point, seconds?: number): void {
    super.moveNode(position, seconds);
    this.node.zIndex = 2;
  }
}
