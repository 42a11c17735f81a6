// The bone demon 骨 against 悟: his staff is 忄, he himself is 吾, and the four 口 of the demon are
// what beats it.
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { dragonBall } from './dragonBall';

/** Where each ball stops, when it is let go, and how long its trail waits there. */
const shots = [
  { x: -98.5, y: -145.5, at: 0, waits: 0.6 },
  { x: -102.5, y: 78, at: 0.2, waits: 0.4 },
  { x: -324.5, y: 78, at: 0.4, waits: 0.2 },
  { x: -324, y: -145.5, at: 0.6, waits: 0.1 },
];
const pieces = ['gu_1', 'gu_2', 'gu_3', 'gu_4'];
/** Seconds for each of the three whom the demon pretends to be. */
export const disguise = 1.35;

export class level16 extends StoryLevel {
  dragonBallNu = 0;

  protected override opens(): void {
    this.sound('clickGu');
  }

  clickGu(): Promise<void> {
    return this.react('BaiGu', { sound: 'clickGu', rearm: 2, locks: true });
  }
  clickWu(): Promise<void> {
    return this.react('WuLeft', { sound: 'clickWu', rearm: 2.5, locks: true });
  }

  private ball(number: number): dragonBall {
    return this.child(`dragonBall${number}`).get(dragonBall) as dragonBall;
  }

  addDragonBall(): void {
    const number = ++this.dragonBallNu;
    this.show(`dragonBall${number}`);
    // A quarter of the circle apart, however long the player takes.
    this.ball(number).run(number > 1 ? this.ball(1).angle + (number - 1) * 90 : undefined);
    this.sound('ball');
    if (number === shots.length) void this.shootBall();
  }

  async shootBall(): Promise<void> {
    this.canMove = false;
    this.sound('light');
    this.show('WuTexiao');
    for (const i of shots.keys()) this.ball(i + 1).timePerRound = 1;
    await this.wait(1);
    await this.together(...shots.map((_, i) => this.shoot(i)));
    await this.playerWin();
  }

  private async shoot(i: number): Promise<void> {
    const { x, y, at, waits } = shots[i];
    const [ball, trail] = [`dragonBall${i + 1}`, `WuRight/tw${i + 1}`];
    await this.wait(at);
    this.ball(i + 1).stop();
    await this.move(ball, 0.5, { x, y });
    this.hide(ball);
    this.show(trail);
    await this.wait(waits);
    if (i === 0) this.sound('shoot');
    await this.move(trail, 0.5, { x: 435, y: 215, scale: 1.2 });
    this.sound('hit');
    this.hide(trail);
  }

  /** A girl, an old woman, an old man: three times the staff knows better. */
  async playerWin(): Promise<void> {
    this.hide('WuTexiao');
    const home = this.child('WuLeft').position;
    this.sound('kill');
    const fallen = this.play('BaiGu', 'Gu_Sui');
    for (const blow of [1, 2, 3]) {
      this.sound(`blow${blow}`);
      await this.move('WuLeft', disguise * 0.4, { x: 110, y: 190, angle: 40 });
      await this.move('WuLeft', disguise * 0.15, { angle: -45 }, 'quadIn');
      this.sound('hit');
      await this.wait(disguise * 0.45);
    }
    await fallen;
    this.hide('aura', 'gloom');
    this.Win(2.5);
    await this.move('WuLeft', 0.5, { ...home, angle: 0 }, 'backOut');
  }

  /** Pulled up, the staff bends, and he breaks instead of the demon. */
  async dragUp(): Promise<void> {
    this.canMove = false;
    void this.play('WuLeft', 'Bang_Wan');
    await this.steps('WuRight', [
      [0, () => this.sound('dragUp')],
      [1, () => this.sound('toWan')],
      [2.3, () => this.sound('zx')],
      [2.5, () => this.breakHero()],
      [2.8, () => this.sound('cj1')],
    ]);
  }

  private breakHero(): void {
    void this.play('WuRight', 'WuKong_Sui');
    this.Lose();
  }

  /** Pulled down, the demon's leg grows, and so does the demon. */
  async dragDown(): Promise<void> {
    this.canMove = false;
    this.hide(...pieces);
    void this.steps('GuTui', [
      [0, () => this.sound('dragDown')],
      [2.5, () => this.sound('wolk')],
      [3.5, () => this.sound('kick')],
      [4, () => this.sound('cj2')],
      [5, () => this.sound('gx')],
    ]);
    await this.play('BaiGu', 'Gu_Chang');
    await this.wait(2);
    this.loop('BaiGu', 'Gu_YiDong');
    void this.move('aura', 1, { x: -40, y: 60 });
    await this.move('BaiGu', 1, { x: -40, y: 60 });
    void this.play('BaiGu', 'Gu_Ti');
    await this.wait(0.5);
    for (const i of shots.keys()) this.hide(`dragonBall${i + 1}`);
    this.Lose(4);
    const away = { x: -stage.visible.width / 2 - 80, y: 0, angle: 1080, scale: 0.3 };
    await this.together(this.move('WuRight', 1, away), this.move('WuLeft', 1, away));
    this.hide('WuRight', 'WuLeft');
  }
}
