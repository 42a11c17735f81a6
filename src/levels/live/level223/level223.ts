// A desktop full of viruses, and three programs that only make it worse.
import { HoldSign } from '../../../kit/holdSign';
import { distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { type Counts, endOf, limitRange } from './desktop';
import { dragMove_223 } from './dragMove_223';
import { duMove_223 } from './duMove_223';

/** A bug that nobody deletes opens itself. */
const patience = 7;
/** So many taps on what had better be deleted crash the screen. */
const tooDaring = 3;

export class level223 extends StoryLevel {
  duNode!: Node;
  selectNodes!: Node;
  delNode!: Node;
  isOver = false;
  private readonly counts: Counts = { creatorDuNodeNum: 0, deletNum: 0, xiaohuiNum: 0 };
  /** The icon for which the delete button was opened. */
  private huangDongNode: Node | null = null;
  private merged: Node | null = null;
  private isDownloaded = false;
  private dares = 0;
  /** Several things keep the desktop busy at once; the last one frees it. */
  private locks = 0;
  private hints = 0;

  protected override opens(): void {
    this.sound(this.hints++ === 0 ? 'opens' : 'hint');
  }

  async busy(steps: () => Promise<unknown>): Promise<void> {
    this.locks++;
    this.canMove = false;
    try {
      await steps();
    } finally {
      this.locks--;
      this.canMove = this.locks === 0 && !this.isOver;
    }
  }

  askMouse(): void {
    if (!this.isOver) void this.react('shubiao', { sound: 'hint', clip: 'jump', idle: 'rest' });
  }

  // ---- viruses

  private get viruses(): duMove_223[] {
    return this.duNode.children.flatMap((node) => node.get(duMove_223) ?? []);
  }

  private nearest(to: Node): Node {
    const all = this.viruses.map(({ node }) => node);
    return all.reduce((best, one) => (distance(one, to) < distance(best, to) ? one : best));
  }

  private double(virus: Node): Node {
    const copy = virus.clone();
    this.duNode.addChild(copy);
    this.loop(copy.child('comsps'), this.actor(virus.child('comsps')).animation);
    return copy;
  }

  async copyVirus(virus: Node): Promise<void> {
    if (!this.canMove || this.isOver) return;
    this.counts.creatorDuNodeNum++;
    await this.busy(async () => {
      tweens.pause(virus);
      this.sound('clickBingDu');
      const copy = this.double(virus);
      void this.move(copy, 0.5, limitRange({ x: virus.x, y: virus.y + 100 }));
      if (this.counts.creatorDuNodeNum % 3 === 1) this.sound('thanks');
      await this.wait(1);
      tweens.resume(virus);
    });
    this.isGameEnd();
    if (this.counts.creatorDuNodeNum % 3 === 2) this.askMouse();
  }

  // ---- programs

  async startProgram(icon: Node): Promise<void> {
    if (!this.canMove || this.isOver) return;
    if (icon === this.merged) await this.dare(icon, 'bug');
    else if (icon.name === 'chui') await this.split(icon);
    else if (icon.name === 'dun') await this.charge(icon);
    else await this.download(icon);
  }

  /** The hammer makes four small ones out of one. */
  private async split(icon: Node): Promise<void> {
    await this.busy(async () => {
      const virus = this.nearest(icon);
      tweens.stop(virus);
      tweens.stop(icon);
      icon.zIndex = 9;
      icon.child('name').active = false;
      this.sound('tiao');
      await this.together(
        this.move(icon, 0.5, { x: virus.x, y: virus.y }),
        this.move(icon.child('face'), 0.25, { scale: 2.2 }),
      );
      this.sound('tiao_za');
      await this.move(icon.child('face'), 0.2, { scale: 1 }, 'quadIn');
      void this.move(icon, 0.4, { opacity: 0 });
      await this.move(virus, 0.3, { scaleX: 1.3, scaleY: 0.5 });
      this.sound('clickBingDu');
      const corners = [-80, 80].flatMap((x) => [-70, 70].map((y) => ({ x, y })));
      for (const { x, y } of corners) {
        const copy = this.double(virus);
        copy.scale = 0.7;
        void this.move(copy, 0.5, limitRange({ x: virus.x + x, y: virus.y + y }), 'quadOut');
      }
      virus.destroy();
      this.sound('four');
      // The mouse gives no advice that cannot be followed yet.
      await this.wait(1.1);
      this.counts.creatorDuNodeNum += 3;
    });
    this.usedUp(icon);
  }

  /** The shield runs into a virus and breaks. */
  private async charge(icon: Node): Promise<void> {
    await this.busy(async () => {
      const virus = this.nearest(icon);
      tweens.pause(virus);
      tweens.stop(icon);
      icon.zIndex = 9;
      icon.child('name').active = false;
      const shield = icon.child('face/comsps');
      this.sound('chongci');
      this.loop(shield, 'Chong');
      await this.move(icon, 1, { x: virus.x, y: virus.y - 110 }, 'quadIn');
      icon.child('face/plate').active = false;
      this.sound('dun_sui');
      void this.play(shield, 'animation');
      await this.move(virus.child('comsps'), 0.2, { scaleY: 0.7 });
      await this.move(virus.child('comsps'), 0.2, { scaleY: 1 });
      this.sound('tickles');
      await this.wait(1);
      tweens.resume(virus);
    });
    this.usedUp(icon);
  }

  private usedUp(icon: Node): void {
    icon.destroy();
    this.counts.xiaohuiNum++;
    this.isGameEnd();
    this.askMouse();
  }

  /** The gift has to be fetched first; what it holds is a surprise. */
  private async download(icon: Node): Promise<void> {
    if (this.isDownloaded) {
      await this.dare(icon, 'surprise');
      return;
    }
    await this.busy(async () => {
      this.sound('xiazai');
      this.loop(icon.child('face/comsps'), 'animation');
      await this.wait(1.4);
      this.sound('xiazai_end');
      icon.child('face/comsps').active = false;
      icon.child('face/surprise').active = true;
      this.isDownloaded = true;
    });
    this.sound('surprise');
  }

  async merge(icon: Node, partnerName: string): Promise<void> {
    const partner = this.selectNodes.child(partnerName);
    await this.busy(async () => {
      this.merged = icon;
      tweens.stop(icon);
      this.sound('hecheng_start');
      void this.move(partner, 0.6, { scale: 0 });
      await this.move(icon, 0.6, { x: partner.x, y: partner.y, scale: 0 });
      partner.destroy();
      this.counts.xiaohuiNum++;
      icon.child('face/comsps').active = false;
      icon.child('face/bugicon').active = true;
      icon.child('name').active = false;
      icon.get(dragMove_223)?.settle();
      await this.move(icon, 0.5, { scale: 1 }, 'backOut');
      this.sound('hecheng_end');
    });
    // Who already has the red cross beside it may take any time.
    for (let calls = 0; calls < 3 || this.huangDongNode === icon; calls++) {
      if (this.merged !== icon || this.isOver) return;
      if (this.huangDongNode !== icon) this.showsHolding(icon, 'bug');
      await this.wait(patience);
    }
    if (this.merged === icon) await this.crash(icon);
  }

  private showsHolding(icon: Node, warning: string): void {
    this.sound(warning);
    this.child('holdSign').get(HoldSign)?.tellToWait(icon, icon.worldPosition);
  }

  /** A tap may have been meant as a long press. */
  private async dare(icon: Node, warning: string): Promise<void> {
    if (++this.dares < tooDaring) this.showsHolding(icon, warning);
    else await this.crash(icon);
  }

  private async crash(icon: Node): Promise<void> {
    if (this.isOver) return;
    this.isOver = true;
    this.canMove = false;
    this.sound('mainSound/click');
    await this.move(icon, 0.3, { scale: 1.1 });
    await this.move(icon, 0.3, { scale: 1 });
    await this.lanPinEffect();
  }

  // ---- deleting

  /** The wobbling icon can be deleted by the button beside it. */
  offerDelete(icon: Node): void {
    if (!this.canMove) return;
    this.huangDongNode = icon;
    icon.get(dragMove_223)?.goHome();
    const home = icon.get(dragMove_223)?.prePos ?? icon;
    Object.assign(this.delNode, { x: home.x + 64, y: home.y + 64 });
    this.show(this.delNode);
    this.sound('mainSound/clickWord');
    tween(icon.child('face')).to(0.2, { angle: -6 }).to(0.2, { angle: 6 }).repeat().start();
  }

  /** Whether it was to be seen. */
  yinChangDelBtnEvent(): boolean {
    const icon = this.huangDongNode;
    if (!icon) return false;
    this.huangDongNode = null;
    this.hide(this.delNode);
    tweens.stop(icon.child('face'));
    icon.child('face').angle = 0;
    return true;
  }

  async deletBtnEvent(): Promise<void> {
    const icon = this.huangDongNode;
    if (!icon || this.isOver) return;
    this.yinChangDelBtnEvent();
    if (icon === this.merged) this.merged = null;
    this.counts.deletNum++;
    void this.move(icon, 0.25, { scale: 0, angle: 90 }).then(() => icon.destroy());
    const crack = ['Lie_01', 'Lie_02'][this.counts.deletNum - 1];
    if (crack && !endOf(this.counts)) {
      // Whoever has understood goes on at once.
      this.sound('liekai');
      this.sound(crack === 'Lie_01' ? 'crack1' : 'crack2');
      for (const { node } of this.viruses) {
        tweens.pause(node);
        this.loop(node.child('comsps'), crack);
      }
      await this.wait(1);
      for (const { node } of this.viruses) tweens.resume(node);
    }
    this.isGameEnd();
  }

  override touchScene(event: TouchEvent): void {
    this.yinChangDelBtnEvent();
    super.touchScene(event);
  }

  // ---- the end

  private isGameEnd(): void {
    const end = endOf(this.counts);
    if (!end || this.isOver) return;
    this.isOver = true;
    this.canMove = false;
    this.yinChangDelBtnEvent();
    void (end === 'lost' ? this.lanPinEffect() : this.burst());
  }

  private async burst(): Promise<void> {
    for (const virus of this.viruses) virus.stopMy();
    await this.wait(0.3);
    this.sound('baozha');
    for (const { node } of this.viruses) void this.play(node.child('comsps'), 'animation');
    this.loop('shubiao', 'cheer');
    this.Win(3);
    await this.wait(0.5);
    this.sound('mainSound/zaojuwin');
    this.sound('clean');
  }

  private async lanPinEffect(): Promise<void> {
    for (const virus of this.viruses) virus.stopMy();
    const bg = this.child('lanpin/bg');
    bg.opacity = 0;
    this.show(bg);
    await this.move(bg, 0.1, { opacity: 255 });
    await this.wait(0.5);
    for (const window of bg.children) {
      if (window.name === 'text') continue;
      window.scale = 2;
      this.show(window);
      void this.move(window, 0.3, { scale: 1 });
      this.sound('clickBingDu');
      await this.wait(0.2);
    }
    await this.wait(1.5);
    this.directLose();
  }
}
