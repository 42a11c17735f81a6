// A man wants to come down. A rope and a ladder let him fall; what is left of 绳 makes 梯 a lift.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Where feet stand. */
const ground = -127;

const wrongWays = {
  Ti2: {
    warning: 'shaky',
    used: 'Ti1',
    clip: 'Ti',
    sound: 'tz',
    fall: 'level_11_ren2',
    why: '梯子说：我只负责晃，不负责稳。',
  },
  Sheng3: {
    warning: 'thin',
    used: 'Sheng1',
    clip: 'Sheng',
    sound: 'sz',
    fall: 'level_11_ren1',
    why: '绳子说：我只管断，不管接。',
  },
};

export class level11 extends StoryLevel {
  isSiOut = false;
  isKouOut = false;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickHe(), 'He');
    this.alsoByDragging(() => this.callLift(), 'DianTi');
    for (const kind of ['touchend', 'touchcancel'] as const)
      this.child('Sheng3').on(kind, () => this.clickSheng(), this);
  }

  protected override opens(): void {
    this.clickHe();
  }

  clickHe(_event?: TouchEvent): void {
    if (this.isLift) this.callLift();
    else if (this.canMove) void this.react('He', { sound: 'want', clip: 'talk', idle: 'stand' });
  }

  /** Nothing is left of 绳 but 电. */
  get isDian(): boolean {
    return this.isSiOut && this.isKouOut;
  }

  /** What lacks only one part can't be carried, but answers. */
  private clickSheng(): void {
    if (this.canMove && this.isSiOut !== this.isKouOut) this.doubt();
  }
  /** Whoever pulls at 电 itself hears what holds it. */
  frees(): void {
    this.sound('tied');
    for (const part of this.tooMuch) wiggle(part);
  }
  private get tooMuch(): Node[] {
    const parts = ['sheng_3', 'sheng_4'].map((name) => this.child(`Sheng3/${name}`));
    return parts.filter(({ active }) => active);
  }

  /** Whoever wants the lift, by its button or any other way, gets it or hears what it lacks. */
  callLift(_event?: TouchEvent): void {
    if (!this.canMove) return;
    if (this.isLift) void this.clickDianTi();
    else if (this.child('DianTi').active) this.doubt();
    else this.sound(this.isDian ? 'beside' : 'want');
  }

  /** 电 and 梯 side by side, and nothing else. */
  private get isLift(): boolean {
    return this.isDian && this.child('DianTi').active;
  }

  /** Down by rope or ladder: a short way. */
  async showTiOrSheng(piece: Node): Promise<void> {
    const way = wrongWays[piece.name as keyof typeof wrongWays];
    if (this.warnsFirst(way.warning)) {
      this.piece(piece).goHome();
      return;
    }
    this.canMove = false;
    const { used, clip, sound, fall, why } = way;
    await this.move(piece, 0.3, this.child(used).position);
    this.sound(sound);
    this.hide(piece);
    this.show(used);
    await this.play(used, clip);
    void this.play('He', fall);
    void this.move('He', 0.45, { x: 190, y: ground }, 'quadIn');
    this.Lose(4, why);
    await this.wait(1.5);
    this.sound('full');
  }

  async showDianTi(piece: Node): Promise<void> {
    this.piece(piece).canMove = false;
    await this.move(piece, 0.3, { ...this.child('DianTi').position, scale: 0.5 });
    this.hide(piece);
    this.show('DianTi');
    this.inspect();
  }

  /** The lift announces itself when it is complete. */
  inspect(): void {
    if (this.isLift) {
      this.sound('arrive');
      this.sound('press');
      this.show('lit');
      wiggle(this.child('DianTi'));
    } else if (this.isDian) this.sound('beside');
    else this.doubt();
  }

  /** The white rim goes around what is left of 绳, without the part that is being pulled. */
  rim(pulled = ''): void {
    const si = this.isSiOut || pulled === 'sheng_3' ? 1 : 0;
    const kou = this.isKouOut || pulled === 'sheng_4' ? 2 : 0;
    for (const [i, rim] of this.child('Sheng3/rims').children.entries()) {
      rim.active = i === si + kou;
    }
  }

  /** 绳梯 is read as what it is, and what is too much of 绳 wiggles. */
  private doubt(): void {
    const left = this.tooMuch;
    const half = this.isSiOut ? 'siOff' : 'kouOff';
    if (left.length > 0) this.sound(left.length > 1 ? 'afraid' : half);
    for (const part of left) wiggle(part);
  }

  async clickDianTi(_event?: TouchEvent): Promise<void> {
    if (!this.canMove) return;
    if (!this.isDian) {
      this.doubt();
      return;
    }
    this.canMove = false;
    this.hide('Sheng3', 'lit');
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
