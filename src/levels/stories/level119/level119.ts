// The gate wants a code (码) scanned, which is 扫. He has no code, only a horse (马): so he takes a
// broom out of his own 提 and sweeps that. Below the dust is the donkey that everybody knows.
import { fit } from '../../../kit/pieces';
import { areTogether } from '../../baseScript/catching';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { dragAFanTi } from './dragAFanTi';

/**
 * The places are walked in this order, with falling numbers, and the last lies just before the
 * gate.
 */
const way = ['moveNode3', 'moveNode2', 'moveNode1'];
/**
 * First the hand, then the sun: letPart takes them apart in this order, and the broom appears
 * where the first one lies.
 */
const parts = ['afantiNode/ti_2', 'afantiNode/ti_3'];
const rider = 'afantiNode/figure';
const broom = 'afantiNode/sao';

/**
 * Two facts carry the level. currentStartNum lets the broom be made once, and isDonkey decides
 * whether a tap on the gate leads to Win or to Lose.
 */
export class level119 extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  /** 1 until there is a broom. */
  currentStartNum = 1;
  /** The horse has turned out to be a donkey. */
  isDonkey = false;

  /**
   * Also the answer to a tapped guard, which is why it changes once the donkey is known.
   */
  protected override opens(): void {
    this.sound(this.isDonkey ? 'known' : 'scan');
  }

  // ---- who answers a tap

  clickGuard(): void {
    if (this.canMove) this.opens();
  }
  clickHorse(): void {
    if (!this.canMove) return;
    this.sound('neigh');
    this.sound(this.isDonkey ? 'donkey' : 'horse');
  }

  // ---- 提 becomes 扫

  /** A part has been let go: in its place again, or outside. */
  letPart(piece: dragAFanTi): void {
    // A part that has not been taken out slips back to where it was picked up. One that has been
    // taken out stays where it was dropped.
    const { node, prePos, isMove } = piece;
    if (!isMove && prePos) {
      node.position = prePos;
      fit(node);
    }
    const [hand, sun] = parts.map((name) => this.piece(name) as dragAFanTi);
    const other = piece === hand ? sun : hand;
    const isFirst = this.currentStartNum === 1;
    // Only the other part has to be out already. If the sun is dragged onto the hand nothing
    // happens yet, because the hand has not moved; a tap on the hand then makes the broom.
    if (isFirst && other.isMove && areTogether(hand.node, sun.node)) void this.composeSao();
  }

  composeSao(): Promise<void> {
    return this.locked(async () => {
      // Set before the first wait, so that another part let go meanwhile cannot start this again.
      this.currentStartNum = 2;
      await this.together(...parts.map((part) => this.move(part, 0.3, { scale: 0 })));
      this.hide(...parts);
      const sao = this.child(broom);
      // Broom and parts are children of afantiNode, so the position can be taken over as it is.
      // The scale is 0 before the broom is shown, or it would flash up at full size.
      sao.position = this.child(parts[0]).position;
      sao.scale = 0;
      this.show(sao);
      // Falls halfway through the 0.3 seconds in which the broom grows.
      this.scheduleOnce(() => this.sound('saoZiChuxian'), 0.15);
      await this.move(sao, 0.3, { scale: 1 }, 'backOut');
      this.sound('broom');
    });
  }

  // ---- the horse is swept

  async sweepHorse(): Promise<void> {
    await this.locked(async () => {
      // Horse and broom share a parent, so these coordinates fit both: from (20, 100) the broom
      // goes to (-50, 70).
      const { x, y } = this.child('afantiNode/maNode').position;
      await this.move(broom, 0.5, { x: x - 70, y: y - 30 });
      await this.play(broom, 'Sao');
      this.loop(broom, 'Sao2');
      this.sound('tickles');
      this.show('afantiNode/dust');
      this.loop('afantiNode/dust', 'animation');
      // Five strokes of 0.9 seconds take 4.5 in all. The ears come up with the fourth, after 2.7
      // seconds.
      for (let stroke = 0; stroke < 5; stroke++) {
        this.sound('sweep');
        if (stroke === 3) this.earsPop();
        await this.wait(0.9);
      }
      this.hide(broom);
      this.sound('level119/saoma');
      await this.wait(0.5);
      this.hide('afantiNode/dust');
      // Set while taps are still locked out, so the first tap on the gate afterwards already finds
      // a donkey.
      this.isDonkey = true;
    });
    // The lock has ended, so a tap on the gate can start the walk during this clip of one second.
    // Without the check below, Lv_Stand would then replace the walking clip.
    await this.play(rider, 'Ma_BianLv');
    // He may already be on his way.
    if (!this.canMove) return;
    this.loop(rider, 'Lv_Stand');
    this.sound('known');
    this.loop('bing_left', 'Bin_Hao');
  }

  private earsPop(): void {
    this.loop(rider, 'Ma_Er');
    this.sound('boing');
    this.sound('ears');
  }

  // ---- to the gate

  async clickMenEvent(): Promise<void> {
    if (!this.canMove) return;
    // Nothing in this class sets it back: both ways end the level, and a second tap must not start
    // a second walk.
    this.canMove = false;
    await (this.isDonkey ? this.Ma_BianLvEvent() : this.isStopped());
  }

  /**
   * Each stretch takes 0.3 + 0.67 seconds, so the three together take about 2.9.
   */
  private async walk(clip: string): Promise<void> {
    for (const place of way) {
      this.loop(rider, clip);
      this.sound('lvZou');
      await this.wait(0.3);
      await this.move('afantiNode', 0.67, this.child(place).position);
    }
  }

  private async isStopped(): Promise<void> {
    // The walking clips draw hand and sun as parts of the figure. Loose ones left visible would
    // show those strokes twice.
    this.hide(...parts, broom);
    await this.walk('Ti_Walk');
    this.loop(rider, 'Whole_Stand');
    await this.wait(0.7);
    await this.together(this.jumps('bing_left'), this.jumps('bing_right'), this.shouts());
    await this.wait(1);
    this.sound('bingTiaoQi');
    // Not awaited: the kick clip lasts 0.5 seconds and runs alongside the wait below.
    void this.play('bing_left', 'Bin_Ti');
    await this.wait(0.5);
    await this.kicks();
    this.loop('bing_left', 'Bin_Ti2');
    this.Lose(2);
  }

  private async jumps(guard: string): Promise<void> {
    void this.play(guard, 'Bin_Tiao');
    // The move lasts as long as the Bin_Tiao clip, 0.4 seconds, so the guard lands as he arrives.
    await this.move(guard, 0.4, this.child(`${guard}_target`).position);
    this.loop(guard, 'Bin_Shake');
  }
  private async shouts(): Promise<void> {
    await this.wait(0.2);
    this.sound('bing_dangmen');
  }

  private async kicks(): Promise<void> {
    const guard = this.child('bing_left');
    // Taken before he leaves. By now it is the place before the gate to which he has jumped, not
    // the one where he stood at first.
    const home = guard.position;
    const { x, y } = this.child('afantiNode').position;
    guard.zIndex = 2;
    await this.move(guard, 0.1, { x: x + 50, y: y - 50 });
    this.sound('by_TiFei');
    this.sound('tiDie');
    // The clip and the mouth's way both last 0.9 seconds and run on while the guard is already
    // going back.
    void this.play(rider, 'Ti_Die');
    // His words come from where his head falls.
    void this.shift('afantiNode/mouth', 0.9, { x: -143, y: -210 }, 'quadIn');
    await this.move(guard, 0.1, home);
  }

  /** Everybody knows him now. */
  async Ma_BianLvEvent(): Promise<void> {
    this.sound('please');
    await this.wait(1);
    await this.walk('Ti_Walk2');
    this.loop(rider, 'Lv_Stand');
    // Opening takes 0.6 seconds, and he sets off after 0.5 without waiting for the clip to end.
    void this.play('menNode', 'Men_Kai');
    this.sound('kaiMen');
    await this.wait(0.5);
    this.loop(rider, 'Ti_Walk2');
    this.sound('lvZou');
    this.sound('through');
    await this.wait(0.3);
    // Shrinking to 0.75 and then 0.5 makes him go into the distance, before he fades out on the
    // way to moveNode4.
    await this.move('afantiNode', 0.67, { ...this.child('moveNode5').position, scale: 0.75 });
    await this.wait(0.3);
    await this.move('afantiNode', 0.5, { scale: 0.5 });
    await this.move('afantiNode', 1, { ...this.child('moveNode4').position, opacity: 0 });
    this.Win(2);
  }
}
