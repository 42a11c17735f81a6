// A clever one among scholars can't get a word out: a hat lies on his mouth, and his tongue is in it.
import { distance } from '../../../stage/geometry';
import { liftKinds } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

const scholars = [1, 2, 3, 4];
/** How they come closer with each exchange. */
const nearer = [
  { x: 50, y: -30 },
  { x: -50, y: -30 },
  { x: 50, y: 30 },
  { x: -50, y: 30 },
];

/** What their words do to him, with his hat and without. */
const splashes = ['Liang_Shi1_3', 'Liang_Shi1_2', 'Liang_Shi1_4', 'Liang_Shi1_5'];
const bareSplashes = ['TuoMao1_2', 'TuoMao1_1', 'TuoMao1_3', 'TuoMao1_4'];

export class level108 extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  /** 1: whole, 2: without its hat. */
  currentStart = 1;
  /** Exchanges begun so far; the third one is too much. */
  clickNum = 0;
  private isPulled = false;

  get isBare(): boolean {
    return this.currentStart === 2;
  }

  protected override opens(): void {
    this.sound('start');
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
    for (const kind of liftKinds) {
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
      this.sound('jiliguala');
      this.sound('mumble');
      await this.play('liang', this.isBare ? 'Liang_Talk2' : 'Liang_Talk');
      await this.wait(0.5);
      await this.ruAllMove(1);
    });
  }

  async liang_XianMaoZi(): Promise<void> {
    await this.locked(async () => {
      this.currentStart = 2;
      this.sound('liang_MaoZi');
      await this.play('liang', 'Liang_MaoZi');
      this.loop('liang', 'Liang_Stand7');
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
    await this.play('liang', this.splashedBy(answers));
    this.loop('liang', this.isBare ? 'Liang_Stand7' : 'Liang_Stand1');
    await this.wait(1);
  }

  private splashedBy(scholar: number): string {
    if (!this.isBare) return splashes[scholar - 1];
    return scholar === 3 && this.clickNum === 1 ? 'TuoMao_3' : bareSplashes[scholar - 1];
  }

  /** All at once: who can't answer drowns in words. */
  private async floods(): Promise<void> {
    this.sound('jiliguala');
    for (const i of scholars) {
      this.sound(`ru${i}`);
      void this.play(`ru_${i}`, 'Ru_Talk');
    }
    await this.wait(1.1);
    for (const i of scholars) this.loop(`ru_${i}`, 'Ru_Stand');
    await this.play('liang', this.isBare ? 'Liang_Stand6' : 'Liang_Shi1');
    this.sound('liang_die');
    this.Lose(3);
    this.show('flood');
    void this.play('flood', 'animation');
    void this.play('liang', this.isBare ? 'Liang_Die3' : 'Liang_Die2');
  }

  // ---- the tongue

  /** 口 with something on top of it is 舌. */
  async kouBianShe(): Promise<void> {
    this.canMove = false;
    this.hide('liang');
    this.show('liang_1', 'liang_2');
    await this.wait(0.5);
    this.sound('lachuShe');
    this.child('liang_1').y += 30;
    await this.play('liang_1/she', 'Liang_BianShe');
    this.loop('liang_1/she', 'She_Talk');
    this.sound('shefachushengyin');
    this.show('YinBoTeXiao');
    this.loop('YinBoTeXiao', 'animation');
    this.sound('waves');
    for (const i of scholars) this.loop(`ru_${i}`, 'Ru_Pa');
    await this.move('liang_1', 2.2, { scale: 1.7 });
    this.sound('more');
    await this.wait(2.3);
    this.sound('ruDie');
    this.sound('enough');
    for (const i of scholars) void this.play(`ru_${i}`, i % 2 ? 'Ru_Die1' : 'Ru_Die2');
    this.loop('liang_1/she', 'She_Stand');
    this.hide('YinBoTeXiao');
    this.Win(2.5);
    this.loop('quan', 'Quan_Le');
  }
}
