// Who walks on a board: a node that goes straight to a place, with a figure "body".
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import { clamp, distance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';

/** Around a board, up to the title. */
const rim = 8;

export abstract class Walker extends Component {
  moveNode({ x, y }: Point, seconds = 0.15): void {
    if (x !== this.node.x) this.turnTo(x > this.node.x);
    tween(this.node).to(seconds, { x, y }).start();
  }
  protected turnTo(isRight: boolean): void {
    this.node.scaleX = isRight ? 1 : -1;
  }

  /** Where its parts lie on the node. */
  private readonly places = new Map<Node, Point>();

  /** All that is seen of it stands so far from its node, which goes on as it has to. */
  protected standAside(x: number, y = 0): void {
    for (const part of this.node.children) {
      const place = this.places.get(part) ?? part.position;
      this.places.set(part, place);
      part.position = { x: place.x + x, y: place.y + y };
    }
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
  /** Those of its kind that come before it. */
  private others: langNode[] = [];
  private aside = 0;
  private down = 0;

  override start(): void {
    const pack = this.node.parent?.allBelow(langNode) ?? [];
    this.others = pack.slice(0, pack.indexOf(this));
  }

  /** Two may share a cell, and both are seen; nobody's head comes under the title above the board. */
  override lateUpdate(dt: number): void {
    const { node, others, aside, down } = this;
    const shared = others.filter((other) => distance(other.node, node) < node.width / 4).length;
    // Towards the middle of the board, and to one side as long as they go together.
    const side = Math.sign(aside) || (node.x > 0 ? -1 : 1);
    const step = 4 * node.width * dt;
    this.aside += clamp(side * shared * node.width * 0.45 - aside, -step, step);
    const { y, height } = node.rect;
    const top = (node.parent?.height ?? 0) / 2 + rim;
    this.down = Math.max(0, node.y + y + height - top);
    if (this.aside !== aside || this.down !== down) this.standAside(this.aside, -this.down);
  }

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
