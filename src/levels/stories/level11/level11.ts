// A man wants to come down. A rope and a ladder let him fall; what is left of 绳 makes 梯 a lift.
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Where feet stand. */
const ground = -127;

const wrongWays = {
  Ti2: { used: 'Ti1', clip: 'Ti', sound: 'tz', fall: 'level_11_ren2' },
  Sheng3: { used: 'Sheng1', clip: 'Sheng', sound: 'sz', fall: 'level_11_ren1' },
};

export class level11 extends StoryLevel {
  isSiOut = false;
  isKouOut = false;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickDianTi(), 'DianTi');
  }

  protected override opens(): void {
    this.clickHe();
  }

  clickHe(_event?: TouchEvent): void {
    if (this.canMove) void this.react('He', { sound: 'want', clip: 'talk', idle: 'stand' });
  }

  /** Nothing is left of 绳 but 电. */
  get isDian(): boolean {
    return this.isSiOut && this.isKouOut;
  }

  /** The button beside the door. */
  callLift(_event?: TouchEvent): void {
    if (this.isDian && this.child('DianTi').active) void this.clickDianTi();
    else if (this.canMove) this.sound('mainSound/wrong');
  }

  /** Down by rope or ladder: a short way. */
  async showTiOrSheng(piece: Node): Promise<void> {
    this.canMove = false;
    const { used, clip, sound, fall } = wrongWays[piece.name as keyof typeof wrongWays];
    await this.move(piece, 0.3, this.child(used).position);
    this.sound(sound);
    this.hide(piece);
    this.show(used);
    await this.play(used, clip);
    void this.play('He', fall);
    void this.move('He', 0.45, { x: 190, y: ground }, 'quadIn');
    this.Lose(4);
    await this.wait(1.5);
    this.sound('full');
  }

  async showDianTi(piece: Node): Promise<void> {
    this.piece(piece).canMove = false;
    await this.move(piece, 0.3, { ...this.child('DianTi').position, scale: 0.5 });
    this.hide(piece);
    this.show('DianTi');
  }

  /** The white rim goes around what is left of 绳, without the part that is being pulled off. */
  rim(pulled: string): void {
    const si = this.isSiOut || pulled === 'sheng_3' ? 1 : 0;
    const kou = this.isKouOut || pulled === 'sheng_4' ? 2 : 0;
    for (const [i, rim] of this.child('Sheng3/rims').children.entries()) {
      rim.active = i === si + kou;
    }
  }

  async clickDianTi(_event?: TouchEvent): Promise<void> {
    if (!this.isDian || !this.canMove) return;
    this.canMove = false;
    this.hide('Sheng3');
    this.show('Sheng2');
    const current = this.play('Sheng2', 'Dian');
    const ride = this.actor('Sheng2').getCurrAnimationEndTime();
    void this.move('DianTi', ride, { y: 33 });
    await current;
    this.sound('arrive');
    void this.lowerLift(ride);
    await this.rideDown(ride);
    this.sound('win');
    this.loop('He', 'level_11_ren3');
    this.Win(3);
  }

  private async rideDown(ride: number): Promise<void> {
    const walk = async (x: number) => {
      this.loop('He', 'walk');
      await this.move('He', 0.5, { x });
      this.loop('He', 'stand');
    };
    await walk(-45);
    await this.wait(1);
    await this.move('He', ride, { y: -22 });
    await this.move('He', 0.5, { y: ground });
    await this.wait(1);
    await walk(39);
  }

  private async lowerLift(ride: number): Promise<void> {
    await this.wait(1.5);
    await this.move('DianTi', ride, { y: -122 });
    this.sound('arrive');
  }
}
