// A bomb, 炸弹, loses its fire and learns to talk: 诈弹 was only bluffing.

import { managers } from '../../../engines/gameEngine';
import { BoxCollider } from '../../../stage/contacts';
import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { endKinds, type TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { line } from './line';

/** From the last number to the bang. */
const lastBreath = 2;

/**
 * The bomb goes off when the yellow wire is cut or the count runs out. The win needs Ji_Yan to
 * fall and then touch the bomb, which leads to changeZha. Most flags here go one way: once true,
 * isCutLine, isChangeHuo, isChangeYan, isChangeZha and isStartCount are not reset, so each step
 * happens once per game. Time runs in update, through nextTick.
 */
export class level49 extends StoryLevel {
  canClickZha = true;
  /** Where the finger came down whose stroke is judged. */
  startPos: Point = { x: 0, y: 0 };
  isCutLine = false;
  isChangeHuo = false;
  isChangeYan = false;
  isChangeZha = false;
  isStartCount = false;
  /**
   * Read only when the green wire is cut, to decide whether there is enough time left to hurry.
   * The numbers and the bang depend on nextTick and preNum.
   */
  countLeftTime = 0;
  /** One more than the next number. */
  preNum = 11;
  /** Seconds until the next number, once the clock runs. */
  private nextTick = Number.POSITIVE_INFINITY;
  /** The clip of the clock. */
  private audioId: number | undefined;

  protected override opens(): void {
    // No bubble covers the numbers.
    if (!this.isStartCount) this.sound('help');
  }

  override onLoad(): void {
    super.onLoad();
    this.node.on('touchmove', (event) => this.touchSceneMove(event), this);
    for (const kind of endKinds) {
      this.node.on(kind, () => this.hide('scissors'), this);
    }
  }

  // ---- the wires

  touchSceneMove({ location, touches }: TouchEvent): void {
    // One cut per game, and none once the bomb has begun to change or the game is over.
    if (this.isCutLine || this.isChangeZha || this.hadEnd) return;
    this.show('scissors');
    this.child('scissors').position = this.node.fromWorld(location);
    for (const finger of touches) {
      // touches also lists fingers that came down on other nodes, such as one dragging a
      // character. Those must not cut, and after the first cut the remaining fingers are passed
      // over.
      if (finger.target !== this.node || this.isCutLine) continue;
      // Set anew for each finger, so the tested line runs from where that finger came down to
      // where it is now. A fast stroke with few move events still crosses the wire.
      this.startPos = finger.startLocation;
      this.checkIsCutLine(finger.location);
    }
  }

  checkIsCutLine(now: Point): void {
    const wire = this.rayCastCheck(this.startPos, now);
    if (!wire) return;
    // Set before the clip starts, so moves during the cutting animation cannot cut the second
    // wire.
    this.isCutLine = true;
    this.sound('cutLine');
    void (wire.name === 'line1' ? this.cutYellow() : this.cutGreen());
  }

  /** The wire that a stroke meets first. */
  rayCastCheck(from: Point, to: Point): Node | undefined {
    // A missed wire counts as Infinity and sorts last. If both are missed, their difference is
    // NaN, which sort treats as equal, and the finite check then returns undefined.
    const met = ['line1', 'line2']
      .map((name) => this.child(name))
      .map((node) => ({ node, after: node.get(line)?.metAfter(from, to) ?? Infinity }))
      .sort((a, b) => a.after - b.after)[0];
    return Number.isFinite(met.after) ? met.node : undefined;
  }

  private async cutYellow(): Promise<void> {
    await this.actor('line1').play('Yellow_Duan');
    this.boom(false);
  }

  /** The clock only gets faster. */
  private async cutGreen(): Promise<void> {
    await this.actor('line2').play('Green_Duan');
    // The count may have run out while the clip played.
    if (this.hadEnd) return;
    this.sound('faster');
    // Unless it has already fallen, Ji_Yan goes away here, and with it the way to the win.
    if (!this.isChangeYan) this.hide('Ji_Yan');
    if (!this.isStartCount) {
      this.startCount(true);
      return;
    }
    this.stopTicking();
    // With less than 2 seconds left the numbers run on as they were, without the ticking clip.
    // Otherwise the count jumps to its last three numbers.
    if (this.countLeftTime < 2) return;
    void this.tick('quickCount');
    this.hasten();
  }

  // ---- the clock

  startCount(isQuick = false): void {
    this.isStartCount = true;
    // The slow count shows 10 when the Shi_Bian clip ends, reaches 0 ten seconds later and bursts
    // 2 seconds after that.
    this.countLeftTime = this.isCutLine ? 2.5 : 12;
    void this.tick(this.isCutLine ? 'quickCount' : 'count');
    this.child('Ji_Shi').x = 0;
    if (isQuick) {
      this.hasten();
      return;
    }
    void this.play('Ji_Shi', 'Shi_Bian');
    this.nextTick = this.actor('Ji_Shi').getCurrAnimationEndTime();
  }

  private hasten(): void {
    // One more than the next number, so 2 appears almost at once, 1 and 0 follow a second apart,
    // and the bang comes about 4 seconds after the call.
    this.preNum = 3;
    this.nextTick = 0.01;
  }

  private async tick(clip: string): Promise<void> {
    this.audioId = await managers().soundMgr.playSound(this.pathOf(clip));
  }
  private stopTicking(): void {
    managers().soundMgr.stopSound(this.audioId);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isStartCount) return;
    this.countLeftTime -= dt;
    this.nextTick -= dt;
    if (this.nextTick <= 0) this.showTimeCount();
  }

  showTimeCount(): void {
    // Zero has already been on show for its lastBreath, so the time is up.
    if (this.preNum === 0) {
      this.boom();
      return;
    }
    this.preNum--;
    this.hide('Ji_Shi');
    for (let n = 0; n <= 10; n++) this.child(`Ji_Shi${n}`).active = n === this.preNum;
    // Added rather than assigned, so a late frame does not stretch the count: an overrun of 0.02
    // leaves 0.98 seconds to the next number.
    this.nextTick += this.preNum === 0 ? lastBreath : 1;
  }

  // ---- the two characters

  clickZha(): void {
    if (!this.canMove || !this.canClickZha || this.isChangeHuo) return;
    this.canClickZha = false;
    this.sound('clickZha');
    this.sound('hot');
    this.scheduleOnce(() => {
      this.canClickZha = true;
    }, 2);
  }

  async changeHuo(): Promise<void> {
    await this.locked(async () => {
      // Set before the first wait, so further taps on the bomb are ignored while the fire slides
      // away.
      this.isChangeHuo = true;
      this.sound('slide');
      await this.move('Huo', 0.5, { x: -215 });
      this.hide('Huo/HuoChild');
      void this.move('Huo', 0.3, { scale: 0.7, y: 25 });
      await this.play('Huo', 'Huo_Bian');
      this.loop('Huo', 'Huo_Wan');
      this.sound('free');
      this.open('zhadan2');
    });
  }

  async changeYan(): Promise<void> {
    await this.locked(async () => {
      // dragYanHuo checks this flag before it calls, so setting it first keeps a second tap from
      // starting another fall. The collider is opened only after the landing.
      this.isChangeYan = true;
      await this.move('Ji_Yan', 0.5, { y: -370 }, 'bounceOut');
      this.open('Ji_Yan/Yan');
    });
  }

  /** From now on it feels what it touches. */
  private open(name: string): void {
    const area = this.child(name).get(BoxCollider);
    if (area) area.enabled = true;
  }

  clickPolice(): void {
    void this.react('police', { sound: this.isStartCount ? 'panting' : 'which', rearm: 2 });
  }
  clickGrandma(): void {
    void this.react('grandma', { sound: 'scared', rearm: 2 });
  }

  // ---- how it ends

  async changeZha(): Promise<void> {
    if (!this.canMove || !this.isChangeYan) return;
    this.canMove = false;
    // Set before the first wait: if the count runs out during the 0.3 second fade, boom finds it
    // and wins instead of losing.
    this.isChangeZha = true;
    for (const name of ['line1', 'line2', 'zhadan2']) void this.move(name, 0.3, { opacity: 0 });
    this.show('Zha');
    await this.move('Ji_Yan', 0.3, { x: 0, y: 0, opacity: 0 });
    // Subtracting frame time from infinity leaves infinity, so update never reaches another number
    // even though isStartCount stays true.
    this.nextTick = Number.POSITIVE_INFINITY;
    this.hide('line1', 'line2', 'zhadan2', 'Ji_Yan');
    this.showZero();
    await this.move('Zha', 0.3, { opacity: 255 });
    this.stopTicking();
    this.sound('changeZha');
    void this.play('Zha', 'Zha_ShuoHua');
    this.loop('police', 'relieved');
    await this.wait(1);
    this.sound('dianran');
    void this.play('Huo', 'Huo_Hong');
    const { x, y } = this.child('Huo');
    this.child('HuoHua').position = { x, y: y + 120 };
    this.show('HuoHua');
    await this.wait(1);
    this.hide('HuoHua');
    void this.firework('Huo_KaiShi_01', x);
    this.scheduleOnce(() => this.sound('fire'), 1);
    await this.wait(2);
    this.Win();
    this.sound('party');
    this.loop('grandma', 'relieved');
    void this.firework('Huo_KaiShi_02', x + 20);
    await this.wait(1);
    void this.firework('Huo_KaiShi_02', x - 40);
  }

  private async firework(clip: string, x: number): Promise<void> {
    await this.play('Huo', clip);
    // A copy for each shot, because they overlap: the last two are launched a second apart, and a
    // rocket lives 1.6 seconds.
    const rocket = this.child('YanHua').clone();
    rocket.x = x;
    rocket.zIndex = -1;
    rocket.active = true;
    this.node.addChild(rocket);
    void this.play(rocket, 'animation');
    await this.wait(1.6);
    rocket.destroy();
  }

  private hideNumbers(): void {
    for (let n = 0; n <= 10; n++) this.hide(`Ji_Shi${n}`);
  }
  private showZero(): void {
    this.hideNumbers();
    // Zero is shown by Ji_Shi itself with its 0_Stand clip, so the separate number nodes must be
    // hidden first.
    this.show('Ji_Shi');
    this.loop('Ji_Shi', '0_Stand');
  }

  private boom(showsZero = true): void {
    // The yellow wire and the clock can both lead here; only the first to arrive decides the
    // ending.
    if (this.hadEnd) return;
    this.canMove = false;
    this.stopTicking();
    this.nextTick = Number.POSITIVE_INFINITY;
    if (showsZero) this.showZero();
    if (this.isChangeZha) {
      // Just in time.
      this.Win();
      return;
    }
    this.Lose();
    this.sound('boom');
    this.show('ef_Boom1');
    for (const name of ['police', 'grandma']) void this.play(name, 'burnt');
    // The flash covers how the bomb goes.
    this.scheduleOnce(() => {
      this.hideNumbers();
      this.hide('zhadan2', 'bomb', 'Ji_Yan', 'Ji_Shi', 'clock', 'line1', 'line2');
      // The fire survives only if it had slid off the bomb before; otherwise it vanishes with it.
      this.child('Huo').active = this.isChangeHuo;
    }, 0.2);
  }
}
