// A bomb, 炸弹, loses its fire and learns to talk: 诈弹 was only bluffing.

import { wiggle } from '../../../kit/wiggle';
import { BoxCollider } from '../../../stage/contacts';
import { awayFrom, boxContains, corners, distance, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { thumb } from '../../baseScript/catching';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { line } from './line';

/** What went wrong while the fire sat there, and without it. */
const why = {
  yellow: ['黄线一剪就炸！火才是祸根，先把它请走', '剪线冒火星，火又着了！该把言字旁拖给乍'],
  green: ['绿线一剪，时间跑得更快！先请走火再说', '绿线一剪，时间跑得更快！该把言字旁拖给乍'],
  late: ['时间到！先请走火，再让话来帮忙', '时间到！火走了，还得把言字旁拖给乍'],
};
/** From the last number to the bang. */
const lastBreath = 2;

export class level49 extends StoryLevel {
  canClickZha = true;
  /** Where the stroke of a finger began. */
  startPos: Point = { x: 0, y: 0 };
  isCutLine = false;
  /** This stroke of the finger cuts nothing any more. */
  private isSpared = false;
  isChangeHuo = false;
  isChangeYan = false;
  isChangeZha = false;
  isStartCount = false;
  countLeftTime = 0;
  /** One more than the next number. */
  preNum = 11;
  /** Seconds until the next number, once the clock runs. */
  private nextTick = Number.POSITIVE_INFINITY;
  private beat = 'count';

  protected override opens(): void {
    // No bubble covers the numbers.
    if (!this.isStartCount) this.sound(this.isChangeHuo ? 'hintYan' : 'help');
  }

  override onLoad(): void {
    super.onLoad();
    this.node.on('touchmove', (event) => this.touchSceneMove(event), this);
    for (const kind of ['touchend', 'touchcancel'] as const) {
      this.node.on(kind, (event) => this.endsStroke(event), this);
    }
  }

  // ---- the wires

  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    this.startPos = event.location;
    this.isSpared = false;
  }

  /** A wire that is only tapped asks whether to cut it. */
  private endsStroke({ location, startLocation }: TouchEvent): void {
    this.hide('scissors');
    if (this.isCutLine || this.isChangeZha || this.hadEnd) return;
    if (distance(location, startLocation) > 30) return;
    const wire = ['line1', 'line2'].find((name) =>
      boxContains(this.child(name).worldBox, location),
    );
    if (!wire) return;
    wiggle(this.child(wire), 6);
    void this.react('grandma', { sound: this.warning, rearm: 2 });
  }

  /** Against cutting, and what to do instead. */
  private get warning(): string {
    return this.isChangeHuo ? 'dontCutNow' : 'dontCut';
  }

  touchSceneMove({ location }: TouchEvent): void {
    if (this.isCutLine || this.isChangeZha || this.hadEnd) return;
    this.show('scissors');
    this.child('scissors').position = this.node.fromWorld(location);
    this.checkIsCutLine(location);
  }

  checkIsCutLine(now: Point): void {
    const wire = this.isSpared ? undefined : this.rayCastCheck(this.startPos, now);
    if (!wire) return;
    if (this.warnsFirst(this.warning)) {
      this.isSpared = true;
      return;
    }
    this.isCutLine = true;
    this.sound('cutLine');
    void (wire.name === 'line1' ? this.cutYellow() : this.cutGreen());
  }

  /** The wire that a stroke meets first. */
  rayCastCheck(from: Point, to: Point): Node | undefined {
    const met = ['line1', 'line2']
      .map((name) => this.child(name))
      .map((node) => ({ node, after: node.get(line)?.metAfter(from, to) ?? Infinity }))
      .sort((a, b) => a.after - b.after)[0];
    return Number.isFinite(met.after) ? met.node : undefined;
  }

  private async cutYellow(): Promise<void> {
    await this.play('line1', 'Yellow_Duan');
    this.boom(why.yellow);
  }

  /** The clock only gets faster. */
  private async cutGreen(): Promise<void> {
    await this.play('line2', 'Green_Duan');
    if (this.hadEnd || this.isChangeZha) return;
    this.sound('faster');
    if (!this.isChangeYan) this.hide('Ji_Yan');
    if (!this.isStartCount) void this.startCount(true);
    else if (this.countLeftTime < 2) this.beat = '';
    else this.hasten();
  }

  private hasten(): void {
    this.beat = 'quickCount';
    this.preNum = 3;
    this.nextTick = 0.01;
    this.hide('Ji_Shi');
  }

  // ---- the clock

  async startCount(isQuick = false): Promise<void> {
    this.isStartCount = true;
    this.countLeftTime = isQuick ? 2.5 : 12;
    this.child('Ji_Shi').x = 0;
    if (isQuick) {
      this.hasten();
      return;
    }
    await this.play('Ji_Shi', 'Shi_Bian');
    if (this.nextTick !== Number.POSITIVE_INFINITY || this.hadEnd || this.isChangeZha) return;
    this.hide('Ji_Shi');
    this.nextTick = 0.01;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isStartCount || this.isChangeZha || this.hadEnd) return;
    this.countLeftTime -= dt;
    this.nextTick -= dt;
    if (this.nextTick <= 0) this.showTimeCount();
  }

  showTimeCount(): void {
    if (this.preNum === 0) {
      this.boom(this.isCutLine ? why.green : why.late);
      return;
    }
    this.preNum--;
    for (let n = 0; n <= 10; n++) this.child(`Ji_Shi${n}`).active = n === this.preNum;
    if (this.beat) this.sound(this.beat);
    this.nextTick += this.preNum === 0 ? lastBreath : 1;
  }

  // ---- the two characters

  clickZha(event?: TouchEvent): void {
    if (event && this.meetsYan(event)) return;
    if (this.isChangeHuo) this.clickGrandma();
    if (!this.canMove || !this.canClickZha || this.isChangeHuo) return;
    this.canClickZha = false;
    this.sound('clickZha');
    this.sound('hot');
    this.scheduleOnce(() => {
      this.canClickZha = true;
    }, 2);
  }

  /** Once the fire has made room, 乍 may also be taken to 讠. */
  private meetsYan({ location, startLocation }: TouchEvent): boolean {
    const yan = corners(this.child('Ji_Yan/Yan').worldBox);
    const isPulled = this.isChangeHuo && distance(location, startLocation) > thumb;
    if (!isPulled || !boxContains(this.child('zha').worldBox, startLocation)) return false;
    if (awayFrom(location, yan) > thumb) return false;
    this.isStartCount = true;
    this.isChangeYan = true;
    void this.changeZha();
    return true;
  }

  async changeHuo(): Promise<void> {
    this.isChangeHuo = true;
    this.sound('slide');
    await this.move('Huo', 0.5, { x: -215 });
    this.hide('Huo/HuoChild');
    void this.move('Huo', 0.3, { scale: 0.7, y: 25 });
    await this.play('Huo', 'Huo_Bian');
    this.loop('Huo', 'Huo_Wan');
    if (this.isChangeZha) return;
    this.sound('free');
    this.open('zhadan2');
    await this.wait(1);
    if (!this.isChangeZha && !this.hadEnd) this.clickGrandma();
  }

  async changeYan(): Promise<void> {
    await this.locked(async () => {
      this.isChangeYan = true;
      await this.move('Ji_Yan', 0.5, { y: -370 }, 'bounceOut');
      this.sound('talk');
      this.open('Ji_Yan/Yan');
    });
  }

  /** From now on it feels what it touches. */
  private open(name: string): void {
    const area = this.child(name).get(BoxCollider);
    if (area) area.enabled = true;
  }

  clickPolice(): void {
    const calm = this.isChangeHuo ? 'hintYan' : 'which';
    void this.react('police', { sound: this.isStartCount ? 'panting' : calm, rearm: 2 });
  }
  clickGrandma(): void {
    // With the words gone too, there is nothing left to say.
    const next = this.child('Ji_Yan').live ? 'hintYan' : 'panting';
    void this.react('grandma', { sound: this.isChangeHuo ? next : 'hintHuo', rearm: 2 });
  }

  // ---- how it ends

  async changeZha(): Promise<void> {
    if (!this.canMove || !this.isChangeYan) return;
    this.canMove = false;
    this.isChangeZha = true;
    for (const name of ['line1', 'line2', 'zhadan2']) void this.move(name, 0.3, { opacity: 0 });
    this.show('Zha');
    await this.move('Ji_Yan', 0.3, { x: 0, y: 0, opacity: 0 });
    this.hide('line1', 'line2', 'zhadan2', 'Ji_Yan');
    this.showZero();
    await this.move('Zha', 0.3, { opacity: 255 });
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
    const rocket = this.child('YanHua').clone();
    rocket.x = x;
    rocket.zIndex = -1;
    rocket.active = true;
    this.node.addChild(rocket);
    void this.play(rocket, 'animation');
    await this.wait(1.6);
    rocket.destroy();
  }

  private showZero(): void {
    for (let n = 0; n <= 10; n++) this.hide(`Ji_Shi${n}`);
    this.show('Ji_Shi');
    this.loop('Ji_Shi', '0_Stand');
  }

  boom([hot, cool]: string[]): void {
    if (this.hadEnd || this.isChangeZha) return;
    this.canMove = false;
    this.Lose(undefined, this.isChangeHuo ? cool : hot);
    this.sound('boom');
    this.showZero();
    this.show('ef_Boom1');
    for (const name of ['police', 'grandma']) void this.play(name, 'burnt');
    // The flash covers how the bomb goes.
    this.scheduleOnce(() => {
      this.hide('zhadan2', 'bomb', 'Ji_Yan', 'Ji_Shi', 'clock', 'line1', 'line2');
      this.child('Huo').active = this.isChangeHuo;
    }, 0.2);
  }
}
