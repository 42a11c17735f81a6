// The chancellor (相) wants to sleep at court. Half of him is an eye (目) that stays open; without one
// stroke it is a mouth (口) that yawns, and with his wood (木) in it he is 困.
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Where a stroke of 目 falls when the other one has gone. */
const sill = -118;

export class level9 extends StoryLevel {
  /** 相 is apart, 目 is a mouth, and he is asleep. */
  isChangeXiang = false;
  isChangeXiang2 = false;
  isChangeXiang3 = false;
  isTuiChao = false;
  isClickWei = false;
  isClickXiang = false;
  private pulled = 0;

  protected override opens(): void {
    if (!this.isChangeXiang) this.sound('want');
  }

  private get form(): string {
    if (this.isChangeXiang2) return 'Xiang3';
    return this.isChangeXiang ? 'Xiang2' : 'Xiang';
  }

  async pullApart(half: Node): Promise<void> {
    void this.shift(half, 0.5, { x: half.name === 'left' ? -40 : 40 }, 'backOut');
    if (++this.pulled < 2) return;
    this.sound('silie');
    await this.wait(0.5);
    this.changeWord();
  }

  changeWord(): void {
    this.hide('Xiang');
    this.isChangeXiang = true;
    this.show('Xiang2');
  }

  /** One stroke leaves 目; the other one falls to the bottom. */
  async changeWord2(stroke: Node, other: string): Promise<void> {
    this.sound('out');
    void this.move(stroke, 0.3, { opacity: 0 });
    await this.move(`Xiang2/${other}`, 0.3, { y: sill }, 'quadIn');
    this.hide('Xiang2');
    this.isChangeXiang2 = true;
    this.show('Xiang3');
    await this.wait(0.5);
    this.onClickHq();
  }

  /** He yawns. */
  onClickHq(): void {
    void this.play('Xiang3/right', 'Yawn');
    this.sound('hq');
  }

  async changeWord3(): Promise<void> {
    this.hide('Xiang3');
    this.isChangeXiang3 = true;
    this.show('Xiang4');
    this.sound('out');
    void this.play('Xiang4/left', 'Mu');
    await this.play('Xiang4/right', 'Mu_BiYan');
    this.schedule(() => this.snore(), 3, Number.POSITIVE_INFINITY, 0.5);
    this.scheduleOnce(() => this.sound('dhl'), 0.5);
    this.Win(5.5);
    await this.wait(1.6);
    this.sound('sleepy');
    for (const who of ['Zhen', 'Wei1', 'Wei2']) {
      this.loop(who, 'sleep');
      await this.wait(0.8);
    }
  }

  private snore(): void {
    this.show('Xiang4/hl');
    void this.play('Xiang4/hl', 'Kun');
  }

  /** Who is spoken to sends everybody home. */
  async onClickZhen(): Promise<void> {
    if (this.isChangeXiang3 || this.isTuiChao) return;
    this.isTuiChao = true;
    this.canMove = false;
    this.sound('tc');
    void this.play('Zhen', 'talk');
    await this.wait(1);
    this.Lose(3);
    const far = stage.visible.width / 2 + this.node.width;
    for (const [side, x] of Object.entries({ left: -far, right: far })) void this.leave(side, x);
  }

  private async leave(side: string, x: number): Promise<void> {
    const half = `${this.form}/${side}`;
    await this.shift(half, 1, { y: -50 });
    await this.move(half, 2, { x });
  }

  /** Who speaks up at court frightens the emperor and is shown out. */
  async onClickXiang(): Promise<void> {
    if (this.isChangeXiang3 || this.isClickXiang) return;
    this.isClickXiang = true;
    this.canMove = false;
    this.sound('cczc');
    await this.wait(1);
    await this.zhenJing(true);
  }

  async onClickWei(_event: unknown, guard: string): Promise<void> {
    if (this.isChangeXiang3 || this.isClickWei) return;
    this.isClickWei = true;
    this.sound('hei');
    await this.play(guard, 'Wei');
    this.loop(guard, 'Wei_Stand');
    await this.zhenJing(false, guard);
  }

  /** The emperor starts. */
  private async zhenJing(isDragged: boolean, guard = ''): Promise<void> {
    this.hide('Zhen');
    this.show('Zhen2');
    this.sound('xc');
    await this.play('Zhen2', guard === 'Wei1' ? 'animation2' : 'animation');
    if (isDragged) void this.dragAway();
    await this.wait(2);
    this.isClickWei = this.isClickXiang = false;
    this.hide('Zhen2');
    this.show('Zhen');
  }

  private async dragAway(): Promise<void> {
    await this.wait(1.5);
    const below = -stage.visible.height / 2 - 400;
    void this.fetch('Wei1', -170, below);
    void this.fetch('Wei2', 170, below);
    await this.wait(1.5);
    this.sound('bya');
    await this.move(this.form, 1, { y: below }, 'quadIn');
    this.Lose();
  }

  private async fetch(guard: string, x: number, below: number): Promise<void> {
    this.loop(guard, 'walk');
    await this.move(guard, 1, { y: -270 });
    await this.move(guard, 0.5, { x });
    await this.move(guard, 1, { y: below }, 'quadIn');
  }
}
