// Mother and wife are in the lake, and there is one bottle. Its cap says what to do: one more bottle.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { dragSave } from './dragSave';

/** Seconds until the air is gone. */
const breath = 34;
/** What the prize leaves to those who were slow to find it: time for two throws. */
const secondBreath = 12;
/** Nobody has to wait long for an end that has become certain. */
const hopeless = 3;
/** How far people go down meanwhile. */
const sinks = 46;
/** From the feet up to the water's surface. */
const chest = 180;

const people = ['Ren1', 'Ren2'];
/** Each speaks for herself. */
const lines: Record<string, Record<'glug' | 'safe' | 'holds' | 'has', string>> = {
  Ren1: { glug: 'mumGlug', safe: 'mumSafe', holds: 'mumHolds', has: 'mumHas' },
  Ren2: { glug: 'wifeGlug', safe: 'wifeSafe', holds: 'wifeHolds', has: 'wifeHas' },
};

export class level59 extends StoryLevel {
  canClickRen = true;
  canClickPing = true;
  canClickQuan = true;
  /** Scratches done on the cap. */
  guaIndex = 0;
  isScratching = false;
  /** Strokes of the finger that have not yet taken their part of the foil. */
  private rubs = 0;
  /** Who holds a bottle, in order of rescue. */
  hasPingList: Node[] = [];
  private air = breath;

  override start(): void {
    super.start();
    // There is no time for a second round of cries.
    this.scheduleOnce(() => this.hints(), 6);
  }

  protected override opens(): void {
    if (!this.isCapped) return;
    this.sound('mumFirst');
    this.sound('wifeFirst');
  }

  private hints(): void {
    if (!this.isCapped || this.hadEnd || this.hasPingList.length > 0) return;
    this.sound('oneOnly');
    this.sound('look');
    wiggle(this.child('Ping/PingChild'), 14);
  }

  /** The first bottle still has its cap. */
  private get isCapped(): boolean {
    return this.child('Ping/PingChild').active;
  }

  // ---- the air runs out, but not while something happens

  override update(dt: number): void {
    super.update(dt);
    if (this.hadEnd || !this.canMove) return;
    const before = this.air;
    const isHopeless = !this.piece('Ping').canMove && this.isCapped;
    this.air -= isHopeless ? dt * hopeless : dt;
    for (const name of this.unsaved) {
      this.child(name).y -= ((before - this.air) / breath) * sinks;
    }
    const bubbles = this.child('air').children;
    const left = Math.ceil((this.air / breath) * bubbles.length);
    for (const bubble of bubbles.slice(Math.max(0, left))) {
      if (bubble.opacity === 255) void this.pops(bubble);
    }
    if (before > 6 && this.air <= 6) this.sound('hurry');
    if (this.air <= 0) this.tooLate();
  }

  /** Good news is a breath of air. */
  private breathes(): void {
    if (this.air >= secondBreath) return;
    const back = secondBreath - this.air;
    this.air = secondBreath;
    for (const name of this.unsaved) this.child(name).y += (back / breath) * sinks;
    const bubbles = this.child('air').children;
    for (const bubble of bubbles.slice(0, Math.ceil((this.air / breath) * bubbles.length))) {
      if (bubble.opacity === 255) continue;
      tweens.stop(bubble);
      bubble.opacity = 255;
      void this.move(bubble, 0.3, { scale: 1 }, 'backOut');
    }
  }

  private async pops(bubble: Node): Promise<void> {
    bubble.opacity = 254;
    this.sound('pop');
    await this.move(bubble, 0.2, { scale: 1.6, opacity: 0 });
  }

  private get unsaved(): string[] {
    return people.filter((name) => !this.isServed(this.child(name)));
  }
  private isServed(person: Node): boolean {
    return this.hasPingList.some(({ name }) => name === person.name);
  }

  private tooLate(): void {
    this.canMove = false;
    this.sound('clickRen');
    this.Lose(undefined, this.guaIndex === 3 ? '瓶子够啦！下次快点递，一人一个' : undefined);
    for (const name of this.unsaved) void this.goesDown(this.child(name));
  }

  private async goesDown(person: Node): Promise<void> {
    this.loop(person, 'Ren_NiShui_02');
    await this.move(person, 1, { y: -350, opacity: 0 });
  }

  // ---- taps

  clickRen({ target }: TouchEvent): void {
    const person = target as Node;
    if (!this.canMove || !this.canClickRen) return;
    this.canClickRen = false;
    this.scheduleOnce(() => {
      this.canClickRen = true;
    }, 1);
    this.sound('clickRen');
    const { glug, has } = lines[person.name];
    this.sound(this.isServed(person) ? has : glug);
    if (!this.isServed(person)) void this.glugs(person);
  }

  private async glugs(person: Node): Promise<void> {
    await this.play(person, 'Ren_NiShui_02');
    if (this.canMove && !this.isServed(person)) this.loop(person, 'Ren_NiShui_01');
  }

  clickPing(): void {
    if (!this.canMove || !this.canClickPing) return;
    this.canClickPing = false;
    this.scheduleOnce(() => {
      this.canClickPing = true;
    }, 1);
    this.sound('clickPing');
    this.sound('look');
    wiggle(this.child('Ping/PingChild'), 14);
  }

  clickQuan(): void {
    if (!this.canMove || !this.canClickQuan) return;
    this.canClickQuan = false;
    this.scheduleOnce(() => {
      this.canClickQuan = true;
    }, 1);
    this.sound('clickQuan');
    this.sound('hiss');
    this.sound('patch');
  }

  // ---- one more bottle

  /** The stroke on top of 瓶 is its cap. */
  async changeGai(stroke: Node): Promise<void> {
    const [holder] = this.hasPingList;
    if (!this.piece('Ping').canMove) {
      if (holder) this.sound(lines[holder.name].holds);
      return;
    }
    this.piece(stroke).canMove = false;
    await this.locked(async () => {
      this.sound('clickPing');
      await this.move(stroke, 0.3, { x: 165, y: 0, opacity: 0 });
      this.sound('changeGai');
      this.hide(stroke);
      this.show('Gai');
      await this.move('Gai', 0.3, { opacity: 255, scale: 1 }, 'backOut');
    });
    this.sound('scrape');
  }

  async guaGai(): Promise<void> {
    this.rubs++;
    await this.locked(async () => {
      this.isScratching = true;
      for (; this.rubs > 0 && this.guaIndex < 3; this.rubs--) {
        this.guaIndex++;
        this.sound('gua');
        await this.play('Gai', `Gai_Gua0${this.guaIndex}`);
      }
      this.isScratching = false;
      if (this.guaIndex === 3) this.wins();
    });
  }

  private wins(): void {
    this.hide('Gai/GuaArea');
    this.sound('efJin');
    this.sound('prize');
    this.breathes();
    this.show('ef_Jin');
    this.scheduleOnce(() => this.hide('ef_Jin'), 1);
    void this.play('Gai', 'Gai_Stand_02');
    this.show('Ping2');
  }

  /** The word on the cap is a real bottle, and the finger that has pulled it out carries it on. */
  changePing2(finger?: TouchEvent): void {
    if (!this.canMove) return;
    this.show('Ping3');
    if (finger) this.piece('Ping3').takeOver(finger);
    this.hide('Ping2');
    this.sound('clickQuan');
    void this.move('Gai', 0.3, { opacity: 0 });
    void this.move('Ping3', 0.3, { scale: 1 }, 'backOut');
  }

  // ---- who gets what

  giveObjectToRen(item: Node, person: Node): void {
    if (this.isServed(person)) {
      this.sound(lines[person.name].has);
      (this.piece(item) as dragSave).moveToPrePos();
    } else if (item.name === 'Quan') {
      if (this.warnsFirst('patch')) (this.piece(item) as dragSave).moveToPrePos();
      else void this.addQuan(item, person);
    } else void this.addPing(item, person);
  }

  async addPing(bottle: Node, person: Node): Promise<void> {
    this.sound('pingAtRen');
    this.hasPingList.push(person);
    this.loop(person, 'Ren_DeJiu');
    void this.move(person, 0.4, { y: person.y + 30 }, 'backOut');
    const isOver = this.hasPingList.length === people.length;
    if (isOver) this.canMove = false;
    else this.sound(lines[person.name].safe);
    await this.move(bottle, 0.3, { x: person.x - 105, y: person.y + chest });
    if (!isOver) return;
    this.Win(4.5);
    await this.wait(0.2);
    this.sound('win');
    this.sound('together');
    await this.wait(1.8);
    this.sound('home');
  }

  async addQuan(ring: Node, person: Node): Promise<void> {
    this.canMove = false;
    await this.move(ring, 0.3, { x: person.x + 100, y: person.y + chest });
    this.sound('louqi');
    this.sound('leaks');
    void this.play(ring, 'Quan_LouQi');
    await this.wait(1);
    this.sound('clickRen');
    this.Lose(2, '带补丁的圈，自己都站不稳！');
    void this.move(ring, 1, { y: -300, opacity: 0 });
    await this.goesDown(person);
  }
}
