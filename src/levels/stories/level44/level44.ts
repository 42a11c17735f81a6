// He sleeps as long as it is night. But the night, 黑, has dots that are feet: it is a rooster.
import { managers } from '../../../engines/gameEngine';
import { BoxCollider } from '../../../stage/contacts';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * canMove gates the play. A drop on the sleeper clears it for good, since all three end in a loss;
 * a pulled dot clears it while the foot grows, and the second foot keeps it cleared until the win.
 */
export class level44 extends StoryLevel {
  /** How many dots have become feet. */
  isChangeNum = 0;
  /**
   * Keeps a second tap from restarting the snore within its 3 seconds. canMove stays as it is
   * meanwhile, so pieces can still be dragged.
   */
  private canClickMian = true;
  private readonly pulsing = new Set<string>();

  protected override opens(): void {
    this.sound('late');
  }

  /**
   * Tags 1, 2 and 3 stand for Zhong, Jiao and Yao. Callers subtract 1 to index their lists, so a
   * piece passed to them must carry one of these tags.
   */
  private tagOf(piece: Node): number {
    return piece.get(BoxCollider)?.tag ?? 0;
  }

  // ---- taps

  async clickMian(): Promise<void> {
    if (!this.canMove || !this.canClickMian) return;
    this.canClickMian = false;
    this.sound('snore');
    this.sound('clickMian');
    this.loop('Mian', 'Mian_HuLu');
    await this.wait(3);
    this.canClickMian = true;
    // By now he may have been woken.
    if (this.actor('Mian').animation === 'Mian_HuLu') this.loop('Mian', 'Mian_Stand');
  }

  clickHeiYe(): void {
    if (this.canMove) void this.react('btnYe', { sound: 'clickNight', rearm: 2 });
  }

  clickMa(): void {
    if (this.canMove) void this.react('Ma', { sound: 'late', rearm: 2 });
  }

  clickObject(piece: Node): void {
    const step = [this.clickZhong, this.clickJiao, this.clickYao][this.tagOf(piece) - 1];
    if (!this.canMove || this.pulsing.has(piece.name)) return;
    // Each click method takes its own name out again when it is done. Until then another tap on
    // the same piece does nothing.
    this.pulsing.add(piece.name);
    void this.locked(() => step.call(this));
  }

  private async pulse(name: string): Promise<void> {
    await this.move(name, 0.5, { scale: 1.2 });
    await this.wait(0.5);
    await this.move(name, 0.5, { scale: 1 });
  }

  private async clickZhong(): Promise<void> {
    this.sound('clickZhong');
    await this.pulse('Zhong');
    // The pulse itself takes 1.5 seconds, so the clock answers the next tap about 3 seconds after
    // the first.
    this.scheduleOnce(() => this.pulsing.delete('Zhong'), 1.5);
  }

  private async clickJiao(): Promise<void> {
    this.sound('clickJiao');
    // Not awaited: the shout starts 0.8 seconds into the 1.5 second pulse and overlaps its end.
    void this.pulse('Jiao');
    await this.wait(0.8);
    void this.play('Jiao', 'Jiao_Jiao');
    await this.wait(1.2);
    this.loop('Jiao', 'Jiao_Stand');
    this.pulsing.delete('Jiao');
  }

  private async clickYao(): Promise<void> {
    this.sound('clickYao');
    await this.pulse('Yao');
    this.pulsing.delete('Yao');
  }

  // ---- what does not wake him

  setNodeInBettle(piece: Node): void {
    if (!this.canMove) return;
    this.canMove = false;
    const steps = [this.zhongInMian, this.jiaoInMian, this.yaoInMian];
    // The methods are taken off the instance as plain functions, so call(this) is needed to give
    // them their level back.
    void steps[this.tagOf(piece) - 1].call(this);
  }

  async zhongInMian(): Promise<void> {
    await this.move('Zhong', 0.3, { x: 200, y: -20 });
    // Only the promise is kept, so the clock starts shaking without waiting for the sound. It is
    // awaited later, when stopSound needs the handle to end the ringing as the clock breaks.
    const ringing = managers().soundMgr.playSound(this.pathOf('zhongXiang'));
    this.loop('Zhong', 'Zhong');
    await this.wait(1.7);
    void this.play('Mian', 'Mian_Da');
    await this.wait(0.3);
    managers().soundMgr.stopSound(await ringing);
    this.sound('zhongSui');
    this.sound('stillDark');
    void this.play('Zhong', 'Zhong_Sui');
    this.Lose();
  }

  jiaoInMian(): Promise<void> {
    return this.kicked('Jiao', 'jiao');
  }

  yaoInMian(): Promise<void> {
    // The 0.3 seconds match the move in kicked, so he starts to shake just as Yao reaches him. The
    // kick clip replaces this loop later.
    this.scheduleOnce(() => this.loop('Mian', 'Mian_Yao'), 0.3);
    return this.kicked('Yao', 'yao');
  }

  /**
   * The name serves as both node and clip, so the scene must give each of these pieces a clip
   * called like its node.
   */
  private async kicked(name: 'Jiao' | 'Yao', cry: string): Promise<void> {
    await this.move(name, 0.3, { x: 215, y: -60 });
    this.sound(cry);
    this.loop(name, name);
    await this.wait(1.7);
    this.sound('kick');
    void this.play('Mian', 'Mian_Ti');
    await this.wait(0.3);
    this.sound('fei');
    this.sound('stillDark');
    this.Lose();
    // The loss is declared before the flight, which therefore delays nothing. The piece ends 200
    // beyond the right edge, at x 575 on a 750 wide view, after three full turns.
    await this.move(name, 1, { x: stage.visible.width / 2 + 200, y: 300, angle: -1080, scale: 0 });
  }

  // ---- what does

  async heiChangeJiJiao(foot: 1 | 2): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.isChangeNum++;
    this.hide(`HeiAn/dian${foot}`);
    this.show(`HeiAn/JiJiao${foot}`);
    this.sound('zhuaShow');
    await this.play(`HeiAn/JiJiao${foot}`, 'Dian_Bian');
    // A dot is hidden once pulled, so each foot counts once and the order is free. At 1 the play
    // goes on; at 2 canMove stays false and he crows.
    if (this.isChangeNum === 2) await this.crows();
    else this.canMove = true;
  }

  private async crows(): Promise<void> {
    // The crowing clip runs 2.2 seconds and is not awaited, so the sky brightens during it. After
    // 1 second the sleeper rises, and his jumping loop waits for that clip to end.
    void this.play('HeiAn', 'Hei_Jiao');
    this.sound('jiJiao');
    this.sound('dawn');
    void this.move('daylight', 1, { opacity: 255 });
    await this.wait(1);
    await this.play('Mian', 'Mian_QiShen_01');
    this.sound('awake');
    this.sound('win');
    this.loop('Mian', 'Mian_QiShen_02');
    this.loop('Ma', 'glad');
    this.Win();
  }
}
