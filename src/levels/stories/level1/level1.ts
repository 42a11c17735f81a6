// 厕 has room for one 人, and three are in a hurry. Side by side they are 从, on top of each other 众,
// and neither fits through the door.
import { Speaks } from '../../../kit/captions';
import { SlideSign } from '../../../kit/slideSign';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { dragMan } from './dragMan';

export const men = ['ren1', 'ren2', 'ren3'];
/** In front of the door. */
export const door = { x: -40, y: -20 };
/** How many seconds the last one holds out, and when somebody asks for the step that is missing. */
const patience = 42;
const calls = [1, 6, 13, 20, 27, 34];

export class level1 extends StoryLevel {
  manCount = 0;
  isWin = false;
  /** Who has been sent to the stall. */
  readonly wolletManList: Node[] = [];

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

  getIsWalletOver(man: Node): boolean {
    return this.wolletManList.includes(man);
  }

  checkInWolletMan(): number {
    return this.wolletManList.filter((man) => (this.piece(man) as dragMan).isInWollet).length;
  }

  clickRen(man: Node): void {
    if (this.checkInWolletMan() > 0) this.sound('normal_speak1');
    else this.says(man, 'first');
  }

  clickAyi(): void {
    const isLast = this.manCount === 3;
    void this.react('Ayi', { sound: isLast ? 'step' : 'queue', clip: 'talk', idle: 'stand' });
  }

  // ---- arm in arm

  private linked(man: Node): Node[] {
    return man.children.filter(({ name }) => men.includes(name));
  }

  /** One beside him makes 从, and one more on their shoulders 众. */
  link(man: Node, other: Node): void {
    const holder = other.parent && men.includes(other.parent.name) ? other.parent : other;
    if (holder === man || this.getIsWalletOver(holder)) {
      this.piece(man).goHome();
      if (holder !== man) this.sound('normal_speak1');
      return;
    }
    for (const one of [...this.linked(man), man]) one.moveInto(holder);
    // On the side where he left a gap.
    const side = (this.piece(man).prePos?.x ?? 0) < holder.x ? -1 : 1;
    const places = [
      { x: 132 * side, y: 0 },
      { x: 66 * side, y: 150 },
    ];
    const friends = this.linked(holder);
    for (const [i, friend] of friends.entries()) void this.move(friend, 0.2, places[i]);
    this.says(man, friends.length === 2 ? 'normal_hc' : 'pair');
    void this.react(holder.name, { clip: 'Ren_Zhong', idle: 'stand' });
  }

  /** Who is taken away from his friends comes along alone. */
  letGo(man: Node): void {
    if (man.parent !== this.node) man.moveInto(this.node);
  }

  /** They are stuck in the door. */
  private async jam(man: Node, friends: Node[]): Promise<void> {
    this.canMove = false;
    const isCrowd = friends.length === 2;
    void this.move(man, 0.5, door);
    await this.wait(0.5);
    this.sound(isCrowd ? 'normal_fight' : 'normal_wolk1');
    for (const one of [man, ...friends]) this.loop(one, isCrowd ? 'Zhong_JiYa' : 'Walk_1');
    if (!isCrowd) void this.shift(man, 1, { y: 20 });
    await this.wait(1);
    this.says(man, isCrowd ? 'normal_speak3' : 'normal_speak2');
    this.Lose(2, '上厕所别勾肩搭背，门口只容一个人！');
  }

  // ---- one by one

  async goTargetPos(piece: dragMan): Promise<void> {
    const { node: man } = piece;
    const friends = this.linked(man);
    if (this.checkInWolletMan() > 0) {
      piece.goHome();
      this.sound('normal_speak1');
      return;
    }
    if (friends.length > 0) {
      if (!this.warnsFirst('queue')) return this.jam(man, friends);
      piece.goHome();
      return;
    }
    this.wolletManList.push(man);
    piece.isInWollet = true;
    piece.canMove = false;
    await this.move(man, 0.7, door);
    const isLast = this.wolletManList.length === men.length;
    if (isLast) this.says(man, 'normal_ks');
    await this.wait(0.9);
    this.manCount++;
    if (!isLast) return this.goWallet(piece);
    piece.canClick = piece.canMove = true;
    this.startTimecount(man);
  }

  /** He goes in, and comes out a happy man. */
  private async goWallet(piece: dragMan): Promise<void> {
    const { node: man } = piece;
    this.sound('normal_wolk1');
    void this.play(man, 'Walk_1');
    await this.move(man, 1, { y: door.y + 40 });
    this.sound('normal_niao');
    await this.wait(2);
    void this.play(man, 'FaDou');
    await this.wait(1);
    this.says(man, 'normal_niao_over');
    this.sound('normal_wolk1');
    this.loop(man, 'Walk_1');
    void this.move(man, 1.8, { y: door.y - 120 });
    await this.wait(0.9);
    this.duWalletTurn();
    piece.isInWollet = false;
    await this.wait(0.9);
    await this.showTs(man);
  }

  /** The hook of 厕 is the chain to pull. */
  private async duWalletTurn(): Promise<void> {
    this.sound('flush');
    void this.play('pie', 'Pie');
    void this.play('na', 'ShuGou');
    await this.shift('na', 0.5, { y: -20 });
    await this.shift('na', 0.3, { y: 20 });
  }

  private async showTs(man: Node): Promise<void> {
    this.hide(man);
    const happy = this.child(`${man.name}_ts`);
    happy.position = { x: man.x, y: man.y - 55 };
    this.show(happy);
    this.sound('normal_worlk2');
    await this.move(happy, 3, { x: stage.visible.width / 2 + 200 });
    this.hide(happy);
  }

  /** The last one has stopped short, and can't hold out for ever. */
  private startTimecount(man: Node): void {
    void this.steps('cs2', [
      ...calls.map((second, i): [number, () => void] => [second, () => this.asksForAStep(man, i)]),
      [patience, () => this.isWin || this.isTooLate(man)],
    ]);
  }

  /** In turn the aunt and he himself; from the second time on a hand shows how. */
  private asksForAStep(man: Node, time: number): void {
    if (this.isWin) return;
    if (time % 2 === 0) this.clickAyi();
    else this.says(man, 'normal_ns');
    const sign = this.child('slideSign').get(SlideSign);
    if (time > 0) sign?.shows(man.worldPosition, { x: 0, y: 110 });
  }

  private isTooLate(man: Node): void {
    this.canMove = false;
    this.says(man, 'normal_ns2');
    void this.play(man, 'FaDou');
    this.Lose(1.5);
  }

  async pushIn(piece: dragMan): Promise<void> {
    const { node: man } = piece;
    this.isWin = true;
    this.canMove = false;
    this.hide('slideSign');
    this.sound('normal_wolk1');
    void this.play(man, 'Walk_1');
    void this.wait(2).then(() => this.Win());
    await this.move(man, 1, { y: door.y + 70 });
    this.sound('normal_niao');
    this.loop('Ayi', 'cheer');
    await this.wait(3);
    this.says(man, 'normal_win');
  }
}
