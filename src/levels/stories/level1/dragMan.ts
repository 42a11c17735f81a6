import { gameEngine } from '../../../engines/gameEngine';
import { Collider } from '../../../stage/contacts';
import { boxesOverlap } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { door, type level1, men } from './level1';

/** How far a man can be lifted out of the row while somebody is inside. */
const patience = 50;

/** One of the three who have to go. */
export class dragMan extends ScenePiece<level1> {
  isInWollet = false;
  /** He stands at the door until the one inside has come out. */
  isWait = false;
  /** How many were in the gap when he came, himself included. */
  renIndex = 0;
  /** The last one: he stops short of the door and can only be pushed on. */
  canClick = false;
  /** Nobody was inside when a finger took him, or has been since. */
  private isFree = true;
  private place = door;

  private readonly inTheRow: Gestures = {
    drop: {
      1: () => void (this.isFree ? this.goTargetPos() : this.goHome()),
      0: () => this.linkArms(),
    },
    tap: () => this.level.clickRen(this.node),
    tapTravel: 30,
  };
  private readonly atTheDoor: Gestures = {
    fixed: true,
    stays: true,
    // A finger does not stop him on his way.
    grab: () => void this.level.move(this.node, 0.7, this.place),
    swipe: { to: 'up', over: 24, straight: true, run: () => void this.stepIn() },
    tap: () => this.level.says(this.node, 'normal_ks'),
  };

  protected get rules(): Record<string, Gestures> {
    return { '*': this.canClick ? this.atTheDoor : this.inTheRow };
  }

  /** Only with whom he touches: nothing ever parts them again. */
  private linkArms(): void {
    const { node, under, level } = this;
    if (under && boxesOverlap(node.ownBox, under.ownBox)) level.link(node, under);
    else this.goHome();
  }

  override moveComponentStart(event: TouchEvent): void {
    this.isFree = this.level.checkInWolletMan() === 0;
    super.moveComponentStart(event);
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    this.isFree ||= this.level.checkInWolletMan() === 0;
    const { node, prePos, isFree, canClick } = this;
    if (isFree || canClick || !prePos) return;
    node.y = Math.min(node.y, prePos.y + patience);
  }

  override moveComponentEnd(event: TouchEvent): void {
    const { level, node, canClick } = this;
    const isTaken = !canClick && level.checkHasManInWollet() > 0;
    super.moveComponentEnd(event);
    if (isTaken && node.parent === level.node) level.sound('normal_speak1');
  }

  /** Nobody can link arms with who is inside. */
  private setInWollet(isInWollet: boolean): void {
    this.isInWollet = isInWollet;
    const body = this.node.get(Collider);
    if (body) body.enabled = !isInWollet;
  }

  /** He was let go in the gap. */
  override async goTargetPos(): Promise<void> {
    const { level, node } = this;
    this.canMove = false;
    if (level.linked(node).length > 0) return level.jam(node);
    if (level.getListLeghth() === men.length - 1) this.canClick = this.canMove = true;
    const inside = level.checkHasManInWollet();
    this.setInWollet(true);
    level.setManInWollet(this);
    const { x, y } = door;
    if (inside === 1) this.place = { x, y: y - 80 };
    if (inside === 2) {
      this.place = { x: x + 40, y: y - 80 };
      const second = level.getRen2();
      if (second) void level.move(second, 0.7, { x: x - 40, y: y - 80 });
    }
    void level.move(node, 0.7, this.place);
    await level.wait(0.7);
    if (this.canClick && inside === 0) level.says(node, 'normal_ks');
    await level.wait(0.9);
    level.manOnWallet(this);
  }

  waitWallet(isWait = true): void {
    this.isWait = isWait;
  }

  /** He goes in, and comes out a happy man. */
  async goWallet(): Promise<void> {
    const { level, node } = this;
    const { x, y } = door;
    this.isWait = false;
    level.sound('normal_wolk1');
    void level.play(node, 'Walk_1');
    await level.move(node, 1, { x, y: y + 40 });
    level.sound('normal_niao');
    await level.wait(2);
    void level.play(node, 'FaDou');
    await level.wait(1);
    level.says(node, 'normal_niao_over');
    level.sound('normal_wolk1');
    level.loop(node, 'Walk_1');
    void level.move(node, 1.8, { y: y - 120 });
    await level.wait(0.9);
    level.duWalletTurn();
    this.setInWollet(false);
    gameEngine.emit('ManIsOutWallet');
    await level.wait(0.9);
    await level.showTs(node);
  }

  /** The last one is pushed on. */
  private async stepIn(): Promise<void> {
    const { level, node } = this;
    const { x, y } = door;
    this.canMove = false;
    this.isWait = false;
    level.sound('normal_wolk1');
    void level.play(node, 'Walk_1');
    level.manOnWallet(this);
    await level.move(node, 1, { x, y: y + 70 });
    level.sound('normal_niao');
    level.loop('Ayi', 'cheer');
    await level.wait(3);
    level.says(node, 'normal_win');
  }
}
