// A desktop full of viruses, and three programs that only make it worse.
import { distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { type Counts, endOf, limitRange } from './desktop';
import { dragMove_223 } from './dragMove_223';
import { duMove_223 } from './duMove_223';

/**
 * Taps on a virus, the hammer and the shield share a path: guards, an animation under busy, a
 * count, then isGameEnd, which acts only once. A fetched gift or a merged icon skips the counts
 * and crashes the screen directly.
 */
export class level223 extends StoryLevel {
  duNode!: Node;
  selectNodes!: Node;
  delNode!: Node;
  isOver = false;
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  /**
   * Viruses that are there from the start are not counted. Nine new ones lose; three icons deleted
   * or used up win.
   */
  private readonly counts: Counts = { creatorDuNodeNum: 0, deletNum: 0, xiaohuiNum: 0 };
  /** The icon that wobbles, with the delete button beside it. */
  huangDongNode: Node | null = null;
  /**
   * Taps on the gift do nothing while it runs; once it is done, the next tap crashes the screen.
   */
  private download: 'no' | 'runs' | 'done' = 'no';
  /** Several things keep the desktop busy at once; the last one frees it. */
  private locks = 0;

  protected override opens(): void {
    this.sound('opens');
  }

  async busy(steps: () => Promise<unknown>): Promise<void> {
    this.locks++;
    this.canMove = false;
    // The lock is given back even when a step throws. With a copy and a crack at once there are 2
    // locks; the first to finish leaves 1, so canMove stays false until the second is through.
    try {
      await steps();
    } finally {
      this.locks--;
      this.canMove = this.locks === 0 && !this.isOver;
    }
  }

  askMouse(): void {
    if (!this.isOver) void this.react('shubiao', { sound: 'opens', clip: 'jump', idle: 'rest' });
  }

  // ---- viruses

  private get viruses(): duMove_223[] {
    return this.duNode.children.flatMap((node) => node.get(duMove_223) ?? []);
  }

  private nearest(to: Node): Node {
    const all = this.viruses.map(({ node }) => node);
    // Without a start value reduce throws on an empty list, so there must be a virus left. That is
    // why split adds its four before it destroys the one.
    return all.reduce((best, one) => (distance(one, to) < distance(best, to) ? one : best));
  }

  private double(virus: Node): Node {
    const copy = virus.clone();
    this.duNode.addChild(copy);
    // The copy takes over the clip that the original is showing, so a cracked virus has cracked
    // copies.
    this.loop(copy.child('comsps'), this.actor(virus.child('comsps')).animation);
    return copy;
  }

  async copyVirus(virus: Node): Promise<void> {
    if (!this.canMove || this.isOver) return;
    this.counts.creatorDuNodeNum++;
    await this.busy(async () => {
      // Paused and not stopped, so that it finishes its leg afterwards; it also holds still while
      // the copy rises from it.
      tweens.pause(virus);
      this.sound('clickBingDu');
      const copy = this.double(virus);
      void this.move(copy, 0.5, { x: virus.x, y: virus.y + 100 });
      // The 1st, 4th and 7th give thanks. A split adds 3 and so leaves this rhythm as it is.
      if (this.counts.creatorDuNodeNum % 3 === 1) this.sound('thanks');
      await this.wait(1);
      tweens.resume(virus);
    });
    // Asked only now, so that the ninth copy is seen before the screen crashes.
    this.isGameEnd();
  }

  // ---- programs

  async startProgram({ node, tagNum }: dragMove_223): Promise<void> {
    // While an icon wobbles for deletion, no program starts.
    if (!this.canMove || this.isOver || this.huangDongNode) return;
    if (tagNum === 1) await this.split(node);
    else if (tagNum === 2) await this.charge(node);
    else if (tagNum === 3 && this.download !== 'done') await this.fetch(node);
    else await this.crash(node);
  }

  /** The hammer makes four small ones out of one. */
  private async split(icon: Node): Promise<void> {
    await this.busy(async () => {
      const virus = this.nearest(icon);
      const face = icon.child('face');
      // Stopped for good, unlike in copyVirus, because this virus is destroyed at the end.
      tweens.stop(virus);
      tweens.stop(icon);
      icon.zIndex = 9;
      icon.child('name').active = false;
      this.sound('tiao');
      // The icon takes the virus's own x and y, so the parents of both need the same origin. The
      // flight lasts 0.5 seconds, and the hammer strikes after 0.25 + 0.3 = 0.55, when it has
      // arrived.
      void this.move(icon, 0.5, { x: virus.x, y: virus.y });
      await this.move(face, 0.25, { scale: 3 });
      await this.wait(0.3);
      this.sound('tiao_za');
      await this.move(face, 0.25, { scale: 1 });
      await this.wait(0.3);
      await this.move(icon, 0.5, { opacity: 0 });
      await this.move(virus, 0.4, { scale: 0.7 });
      this.sound('clickBingDu');
      await this.wait(0.5);
      await this.move(virus, 0.4, { scale: 1.5, opacity: 0 });
      for (const [x, y] of [
        [-50, 50],
        [50, 50],
        [-50, -50],
        [50, -50],
      ]) {
        const copy = this.double(virus);
        // The original has just been faded to 0 and blown up to 1.5, so each copy needs a size and
        // an opacity of its own.
        Object.assign(copy, { scale: 0.6, opacity: 255 });
        // Who would land outside is taken back: from x 270 the right one aims at 320, beyond 285,
        // and goes to 170 instead.
        void this.move(copy, 0.5, limitRange({ x: virus.x + x, y: virus.y + y }));
      }
      virus.destroy();
      this.sound('four');
      await this.wait(0.5);
      // Four came and one went.
      this.counts.creatorDuNodeNum += 3;
    });
    // The new viruses are counted before the icon, so a split that makes nine loses even if this
    // was the last icon.
    this.usedUp(icon);
  }

  /** The shield runs into a virus and breaks. */
  private async charge(icon: Node): Promise<void> {
    await this.busy(async () => {
      const virus = this.nearest(icon);
      const shield = icon.child('face/comsps');
      tweens.pause(virus);
      tweens.stop(icon);
      icon.zIndex = 9;
      icon.child('name').active = false;
      this.sound('chongci');
      // Runs beside the steps below: 1 + 0.2 + 0.2 seconds here match 0.1 + 1.3 there, so the
      // shield breaks just when the virus has sprung back.
      void this.bump(icon, virus);
      await this.wait(0.1);
      this.loop(shield, 'Chong');
      await this.wait(1.3);
      icon.child('face/plate').active = false;
      this.sound('dun_sui');
      void this.play(shield, 'animation');
      await this.wait(1);
      tweens.resume(virus);
    });
    this.usedUp(icon);
  }
  private async bump(icon: Node, virus: Node): Promise<void> {
    // It stops 110 below the virus, which is then squeezed and springs back.
    await this.move(icon, 1, { x: virus.x, y: virus.y - 110 });
    await this.move(virus.child('comsps'), 0.2, { scaleY: 0.7 });
    await this.move(virus.child('comsps'), 0.2, { scaleY: 1 });
    this.sound('tickles');
  }

  private usedUp(icon: Node): void {
    icon.destroy();
    this.counts.xiaohuiNum++;
    this.isGameEnd();
  }

  /** The gift has to be fetched first; what it holds is a surprise. */
  private async fetch(icon: Node): Promise<void> {
    // The download takes no lock, so the desktop stays usable and a second tap can come in here.
    if (this.download === 'runs') return;
    this.download = 'runs';
    this.sound('xiazai');
    this.loop(icon.child('face/comsps'), 'animation');
    await this.wait(1.4);
    // The icon can be deleted during the download, and then there is nothing left to unwrap.
    if (!icon.isValid) return;
    this.download = 'done';
    this.sound('xiazai_end');
    icon.child('face/comsps').active = false;
    icon.child('face/surprise').active = true;
  }

  async merge(piece: dragMove_223, partnerName: string): Promise<void> {
    const { node: icon } = piece;
    const partner = this.selectNodes.child(partnerName);
    // The effect depends on who was dragged: the hammer takes number 2, the shield number 1.
    const effect = this.child(`heChengSps/${piece.tagNum === 1 ? 2 : 1}`);
    await this.busy(async () => {
      tweens.stop(icon);
      this.sound('hecheng_start');
      this.show(effect);
      void this.play(effect, 'animation').then(() => this.hide(effect));
      void this.move(partner, 0.6, { scale: 0 });
      await this.move(icon, 0.6, { x: partner.x, y: partner.y, scale: 0 });
      // Its shrinking began just before that of the icon and lasts the same 0.6 seconds, so it is
      // no longer to be seen.
      partner.destroy();
      icon.child('face/comsps').active = false;
      icon.child('face/bugicon').active = true;
      icon.child('name').active = false;
      piece.settle();
      await this.move(icon, 0.5, { scale: 1 });
      // From here on a tap crashes the screen, and the piece can neither be merged nor deleted.
      piece.tagNum = 4;
    });
    // The lock is already free here; only the sound still waits.
    await this.wait(0.7);
    this.sound('hecheng_end');
  }

  private async crash(icon: Node): Promise<void> {
    // Set before the first wait, so that a copy or a crack that is still running can't bring about
    // another end.
    this.isOver = true;
    this.canMove = false;
    this.sound('mainSound/click');
    await this.move(icon, 0.3, { scale: 1.1 });
    await this.move(icon, 0.3, { scale: 1 });
    await this.wait(0.5);
    await this.lanPinEffect();
  }

  // ---- deleting

  /** The wobbling icon can be deleted by the button beside it. */
  offerDelete(icon: Node): void {
    if (!this.canMove) return;
    this.huangDongNode = icon;
    icon.get(dragMove_223)?.goHome();
    // The button belongs beside the icon's home, since the icon itself may still be on its way
    // back from the finger.
    const home = icon.get(dragMove_223)?.prePos ?? icon;
    Object.assign(this.delNode, { x: home.x + 60, y: home.y + 60 });
    this.show(this.delNode, icon.child('face/del'));
    this.sound('mainSound/clickWord');
    // Only the face wobbles, so stopping it later leaves the tweens of the icon itself alone.
    tween(icon.child('face')).to(0.2, { angle: -6 }).to(0.2, { angle: 6 }).repeat().start();
  }

  /** Whether it was to be seen. */
  yinChangDelBtnEvent(): boolean {
    const icon = this.huangDongNode;
    if (!icon) return false;
    this.huangDongNode = null;
    this.hide(this.delNode, icon.child('face/del'));
    tweens.stop(icon.child('face'));
    // A stopped tween leaves the face at whatever angle it had, anywhere from -6 to 6.
    icon.child('face').angle = 0;
    return true;
  }

  deletBtnEvent(): void {
    const icon = this.huangDongNode;
    if (!icon || this.isOver) return;
    // This has to come before the destroying, because it still reaches into the icon's face, and
    // it clears huangDongNode.
    this.yinChangDelBtnEvent();
    icon.destroy();
    this.counts.deletNum++;
    // Only the first two deletions crack the viruses; a third one wins and lets them burst, unless
    // too many were made.
    if (this.counts.deletNum < 3) void this.crack(`Lie_0${this.counts.deletNum}`);
    this.isGameEnd();
  }

  private async crack(clip: string): Promise<void> {
    await this.busy(async () => {
      this.sound('liekai');
      for (const { node } of this.viruses) {
        tweens.pause(node);
        this.loop(node.child('comsps'), clip);
      }
      await this.wait(1);
      // The list is read anew after the wait, so viruses that were destroyed meanwhile are left
      // out.
      for (const { node } of this.viruses) tweens.resume(node);
    });
  }

  override touchScene(event: TouchEvent): void {
    // A touch beside the icons takes the offer to delete away.
    this.yinChangDelBtnEvent();
    super.touchScene(event);
  }

  // ---- the end

  private isGameEnd(): void {
    const end = endOf(this.counts);
    if (!end || this.isOver) return;
    this.isOver = true;
    // A busy that is still running can't open the desktop again, because it looks at isOver when
    // it finishes.
    this.canMove = false;
    this.yinChangDelBtnEvent();
    void (end === 'lost' ? this.lanPinEffect() : this.burst());
  }

  private async burst(): Promise<void> {
    for (const virus of this.viruses) {
      virus.stopMy();
      void this.play(virus.node.child('comsps'), 'animation');
    }
    this.loop('shubiao', 'cheer');
    this.Win(3);
    await this.wait(0.3);
    this.sound('baozha');
    await this.wait(0.5);
    this.sound('mainSound/zaojuwin');
    this.sound('clean');
  }

  private async lanPinEffect(): Promise<void> {
    for (const virus of this.viruses) virus.stopMy();
    const bg = this.child('lanpin/bg');
    // Transparent before it is shown, or it would flash up at full strength ahead of its fade.
    bg.opacity = 0;
    this.show(bg);
    await this.move(bg, 0.1, { opacity: 255 });
    await this.wait(0.5);
    for (const window of bg.children) {
      await this.wait(0.2);
      window.scale = 2;
      this.show(window);
      // Not awaited: a window takes 0.3 seconds to shrink into place, but the next comes after
      // 0.2, so they overlap.
      void this.move(window, 0.3, { scale: 1 });
      this.sound('clickBingDu');
    }
    await this.wait(1.5);
    this.hide(bg);
    this.directLose();
  }
}
