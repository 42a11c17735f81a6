// A clever one among scholars can't get a word out: a hat lies on his mouth, and his tongue is in it.
import { distance } from '../../../stage/geometry';
import { StoryLevel } from '../../baseScript/StoryLevel';

const scholars = [1, 2, 3, 4];
/** How they come closer with each exchange. */
const nearer = [
  { x: 50, y: -30 },
  { x: -50, y: -30 },
  { x: 50, y: 30 },
  { x: -50, y: 30 },
];

export class level108 extends StoryLevel {
  /** 1: whole, 2: without its hat. */
  currentStart = 1;
  /** Exchanges begun so far; the third one is too much. */
  clickNum = 0;
  private isPulled = false;

  get isBare(): boolean {
    return this.currentStart === 2;
  }

  protected override async opens(): Promise<void> {
    this.sound('start');
    await this.wait(2.8);
    if (this.canMove) this.hints();
  }

  override start(): void {
    super.start();
    const liang = this.child('liang');
    let isBusy = false;
    liang.on(
      'touchstart',
      () => {
        isBusy = !this.canMove;
      },
      this,
    );
    for (const kind of ['touchend', 'touchcancel'] as const) {
      liang.on(
        kind,
        ({ location, startLocation }) => {
          this.isPulled ||= isBusy && distance(location, startLocation) > 20;
        },
        this,
      );
    }
  }

  /** Whoever pulls while the others still talk need not pull again. */
  private async exchange(steps: () => Promise<void>): Promise<void> {
    if (!this.canMove) return;
    this.isPulled = false;
    await this.locked(steps);
    if (this.isPulled && this.canMove) this.pulled();
  }

  /** First the hat comes up, then the tongue. */
  pulled(): void {
    void (this.isBare ? this.kouBianShe() : this.liang_XianMaoZi());
  }

  hints(): void {
    this.sound(this.isBare ? 'tongue' : 'hat');
  }

  async clickQuanEvent(): Promise<void> {
    const how = { sound: 'dianji_quan', clip: 'Quan_En', idle: 'Quan_Stand', rearm: 0.5 };
    await this.react('quan', { ...how, locks: true });
  }

  ru_1_BtnEvent(): void {
    void this.exchange(() => this.ruAllMove(1));
  }
  ru_2_BtnEvent(): void {
    void this.exchange(() => this.ruAllMove(2));
  }
  ru_3_BtnEvent(): void {
    void this.exchange(() => this.ruAllMove(3));
  }
  ru_4_BtnEvent(): void {
    void this.exchange(() => this.ruAllMove(4));
  }

  /** He tries to speak, and the first scholar answers. */
  async liang_BtnEvent(): Promise<void> {
    await this.exchange(async () => {
      this.sound('mumble');
      await this.play('liang', this.isBare ? 'Liang_Talk2' : 'Liang_Talk');
      this.hints();
      await this.wait(1);
      await this.ruAllMove(1);
    });
  }

  async liang_XianMaoZi(): Promise<void> {
    await this.locked(async () => {
      this.currentStart = 2;
      this.sound('liang_MaoZi');
      await this.play('liang', 'Liang_MaoZi');
      this.loop('liang', 'Liang_Stand7');
      this.hints();
    });
  }

  // ---- the scholars

  async ruAllMove(answers: number): Promise<void> {
    if (++this.clickNum > 2) {
      await this.floods();
      return;
    }
    this.sound('ru_Jump');
    const jumps = scholars.map((i) => {
      void this.play(`ru_${i}`, 'Ru_Tiao');
      return this.shift(`ru_${i}`, 0.4, nearer[i - 1]);
    });
    await this.together(...jumps);
    for (const i of scholars) this.loop(`ru_${i}`, 'Ru_Stand');
    this.sound(`ru${answers}`);
    this.sound('jiliguala');
    await this.play(`ru_${answers}`, 'Ru_Talk');
    this.loop(`ru_${answers}`, 'Ru_Stand');
    await this.play('liang', `${this.isBare ? 'TuoMao1' : 'Liang_Shi1'}_${answers}`);
    this.loop('liang', this.isBare ? 'Liang_Stand7' : 'Liang_Stand1');
    this.hints();
  }

  /** All at once: who can't answer drowns in words. */
  private async floods(): Promise<void> {
    this.Lose(5);
    this.sound('jiliguala');
    for (const i of scholars) {
      this.sound(`ru${i}`);
      void this.play(`ru_${i}`, 'Ru_Talk');
    }
    await this.wait(1.1);
    for (const i of scholars) this.loop(`ru_${i}`, 'Ru_Stand');
    await this.play('liang', this.isBare ? 'Liang_Stand6' : 'Liang_Shi1');
    this.sound('liang_die');
    this.show('flood');
    void this.play('flood', 'animation');
    await this.play('liang', this.isBare ? 'Liang_Die3' : 'Liang_Die2');
  }

  // ---- the tongue

  /** 口 with something on top of it is 舌. */
  async kouBianShe(): Promise<void> {
    this.canMove = false;
    this.Win(9);
    this.hide('liang');
    this.show('liang_1', 'liang_2');
    this.sound('lachuShe');
    await this.play('liang_1/she', 'Liang_BianShe');
    this.loop('liang_1/she', 'She_Talk');
    this.sound('shefachushengyin');
    this.show('YinBoTeXiao');
    this.loop('YinBoTeXiao', 'animation');
    this.sound('waves');
    for (const i of scholars) this.loop(`ru_${i}`, 'Ru_Pa');
    await this.move('liang_1', 2.6, { scale: 1.7 });
    this.sound('more');
    await this.wait(1.6);
    this.hide('YinBoTeXiao');
    this.sound('ruDie');
    this.sound('enough');
    this.loop('liang_1/she', 'She_Stand');
    for (const i of scholars) void this.play(`ru_${i}`, i % 2 ? 'Ru_Die1' : 'Ru_Die2');
    await this.wait(1.6);
    this.loop('quan', 'Quan_Le');
    this.sound('good');
  }
}
