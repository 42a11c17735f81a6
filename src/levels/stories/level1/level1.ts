// 厕 has room for one 人, and three are in a hurry. Side by side they are 从, on top of each other 众,
// and neither fits through the door.
import { gameEngine } from '../../../engines/gameEngine';
import { Speaks } from '../../../kit/captions';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { dragMan } from './dragMan';

export const men = ['ren1', 'ren2', 'ren3'];
/** In front of the door. */
export const door = { x: -40, y: -20 };

export class level1 extends StoryLevel {
  /** How often somebody has arrived at the door; the last one's step inside counts as well. */
  manCount = 0;
  isWin = false;
  /** Who has been sent to the stall, in this order. */
  readonly wolletManList: dragMan[] = [];
  /** How many were inside when the latest one was sent. */
  curInMan = 0;
  /** The stall has moved. */
  isTurn = false;
  /** Somebody uses it. */
  private isTaken = false;

  override start(): void {
    super.start();
    gameEngine.on('ManIsOutWallet', () => this.manOutWallet(), this);
  }

  protected override opens(): void {
    const next = men.map((name) => this.node.find(name)).find((man) => man && this.isWaiting(man));
    if (next) this.says(next, 'hurry');
  }

  private isWaiting(man: Node): boolean {
    return man.active && !this.getIsWalletOver(man);
  }

  /** All three have the same voice; the line comes from this one. */
  says(man: Node, line: string): void {
    for (const speaker of this.node.allBelow(Speaks)) {
      if (speaker.voice !== 'woman') speaker.voice = speaker.node === man ? 'man' : '';
    }
    this.sound(line);
  }

  clickRen(man: Node): void {
    if (this.checkInWolletMan() === 0) this.says(man, 'first');
  }

  clickAyi(): void {
    const sound = this.checkInWolletMan() > 0 ? 'normal_speak1' : 'polite';
    void this.react('Ayi', { sound, clip: 'talk', idle: 'stand' });
  }

  // ---- arm in arm

  linked(man: Node): Node[] {
    return man.children.filter(({ name }) => men.includes(name));
  }

  /** One beside him makes 从, and one more on their shoulders 众. */
  link(man: Node, other: Node): void {
    const holder = other.parent && men.includes(other.parent.name) ? other.parent : other;
    const piece = this.piece(man);
    if (this.getIsWalletOver(holder)) {
      piece.goHome();
      return;
    }
    const [[first], [friend]] = [this.linked(holder), this.linked(man)];
    piece.canMove = false;
    man.moveInto(holder);
    // On the side where he left a gap.
    const side = (first ? first.x : (piece.prePos?.x ?? 0) - holder.x) < 0 ? -1 : 1;
    void this.move(man, 0.2, first ? { x: 66 * side, y: 150 } : { x: 132 * side, y: 0 });
    if (friend) void this.move(friend, 0.2, { x: -66 * side, y: 150 });
    if (!first && !friend) {
      this.says(man, 'pair');
      return;
    }
    this.says(man, 'normal_hc');
    void this.react(holder.name, { clip: 'Ren_Zhong', idle: 'stand' });
  }

  /** They are stuck in the door. */
  async jam(man: Node): Promise<void> {
    const all = man.allBelow(ScenePiece).map(({ node }) => node);
    const isCrowd = all.length === men.length;
    void this.move(man, 0.5, door);
    await this.wait(0.5);
    this.sound(isCrowd ? 'normal_fight' : 'normal_wolk1');
    for (const one of all) this.loop(one, isCrowd ? 'Zhong_JiYa' : 'Walk_1');
    if (!isCrowd) void this.shift(man, 1, { y: 20 });
    await this.wait(1);
    if (this.linked(man).length === 1) this.says(man, 'normal_speak2');
    this.Lose();
  }

  // ---- one by one

  getIsWalletOver(man: Node): boolean {
    return this.wolletManList.some(({ node }) => node === man);
  }

  getListLeghth(): number {
    return this.wolletManList.length;
  }

  checkInWolletMan(): number {
    return this.wolletManList.filter(({ isInWollet }) => isInWollet).length;
  }

  checkHasManInWollet(): number {
    return this.checkInWolletMan();
  }

  /** The second one in the gap, who makes room for a third. */
  getRen2(): Node | undefined {
    return this.wolletManList.find(({ renIndex }) => renIndex === 2)?.node;
  }

  setManInWollet(man: dragMan): void {
    this.curInMan = this.checkInWolletMan();
    this.wolletManList.push(man);
    man.renIndex = this.curInMan + 1;
  }

  /** Somebody has arrived at the door, or the last one inside. */
  manOnWallet(man: dragMan): void {
    this.manCount++;
    if (this.manCount > men.length) {
      this.isWin = true;
      void this.wait(2).then(() => this.Win());
    } else if (this.isTaken && (!man.canClick || this.curInMan === 2)) man.waitWallet();
    else this.isNext(man);
  }

  /** Somebody leaves, and whoever has waited longest is next. */
  manOutWallet(): void {
    this.isTaken = false;
    const next = this.wolletManList.find(({ isInWollet, isWait }) => isInWollet && isWait);
    if (next) this.isNext(next);
  }

  private isNext(man: dragMan): void {
    man.waitWallet(false);
    if (man.canClick) {
      this.startTimecount(man.node);
      return;
    }
    this.isTaken = true;
    void man.goWallet();
  }

  duWalletTurn(): void {
    if (this.isTurn) return;
    this.isTurn = true;
    void this.play('pie', 'Pie');
    void this.play('na', 'ShuGou');
    void this.shift('na', 0.5, { y: -20 });
  }

  async showTs(man: Node): Promise<void> {
    this.hide(man);
    const happy = this.child(`${man.name}_ts`);
    happy.position = { x: man.x, y: man.y - 55 };
    this.show(happy);
    this.sound('normal_worlk2');
    await this.move(happy, 3, { x: stage.visible.width / 2 + 200 });
    this.hide(happy);
  }

  /** The last one has stopped short, and can't hold out for ever. */
  private async startTimecount(man: Node): Promise<void> {
    await this.wait(5);
    if (this.isWin) return;
    this.says(man, 'normal_ns');
    await this.wait(9);
    if (this.isWin) return;
    this.says(man, 'normal_ns2');
    void this.play(man, 'FaDou');
    this.Lose(1.5);
  }
}
