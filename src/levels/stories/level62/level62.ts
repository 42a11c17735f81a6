// 霸 beats every woman of the village, one by one. All three of them together are strong (联手), and that is the
// end of him.
import { distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';

const women = ['Shen', 'Gu', 'Nai'];
/** So close they stand together. */
const together = 80;

/**
 * Two outcomes compete here, and canMove decides between them. A drop on Bar starts a losing fight
 * through objectInBar, while update looks for the three women standing together. Whichever comes
 * first sets canMove to false and shuts out the other.
 */
export class level62 extends StoryLevel {
  canClickShen = true;
  canClickGu = true;
  canClickNai = true;
  canClickBar = true;
  /** They are counted, or have become one. */
  isChecking = false;
  protected override readonly clipFolder = 'sound/';

  protected override opens(): void {
    this.sound('mine');
  }

  /**
   * The check runs on each update, not on a drop, so the women can join while one is still being
   * dragged.
   */
  override update(dt: number): void {
    super.update(dt);
    this.checkCanChange();
  }

  // ---- taps

  clickBar(): void {
    this.answers('Bar', 2.2);
  }
  clickShen(): void {
    this.answers('Shen', 1.1);
  }
  clickGu(): void {
    this.answers('Gu', 1.2);
  }
  clickNai(): void {
    this.answers('Nai', 2.4);
  }

  /**
   * Each name has its own lock, so one woman can answer while another still speaks. A second tap
   * on Shen within 1.1 seconds is dropped without a sound.
   */
  private answers(name: 'Bar' | 'Shen' | 'Gu' | 'Nai', seconds: number): void {
    const flag = `canClick${name}` as const;
    if (!this.canMove || !this[flag]) return;
    this[flag] = false;
    this.sound(`click${name}`);
    this.scheduleOnce(() => {
      this[flag] = true;
    }, seconds);
    if (name !== 'Bar') void this.shakes(name);
  }

  private async shakes(name: string): Promise<void> {
    await this.play(name, `${name}_Dou`);
    // A fight or the union may have begun during the shake. Going back to the standing loop then
    // would cut off the clip that belongs to it.
    if (this.canMove) this.loop(name, `${name}_Stand`);
  }

  // ---- one against him

  async objectInBar(woman: Node): Promise<void> {
    // The first drop wins, and no second fight can start on top of it.
    if (!this.canMove) return;
    this.canMove = false;
    const fights: Record<string, () => Promise<void>> = {
      Shen: () => this.isBeaten(),
      Gu: () => this.isScared(),
      Nai: () => this.isRobbed(),
    };
    // The key is the name of the carried node, so only the three women may be passed in.
    await fights[woman.name]();
  }

  private async isBeaten(): Promise<void> {
    this.sound('BaShen');
    await this.move('Shen', 0.3, { x: -205, y: -120 });
    void this.play('Bar', 'Ba_Da');
    // The fist is furthest out at 0.55 of the 0.7 second clip, about 0.39 seconds in. The wait
    // lets the hit sound and her fall begin just then.
    await this.wait(0.4);
    this.sound('BaShen2');
    this.sound('ouch');
    void this.play('Shen', 'Shen_Dao');
    this.Lose(4);
  }

  private async isScared(): Promise<void> {
    await this.move('Gu', 0.3, { x: -205, y: -120 });
    void this.play('Bar', 'Ba_Pu');
    await this.wait(0.4);
    this.sound('BaGu2');
    void this.play('Gu', 'Gu_JianJiao');
    await this.wait(1.4);
    this.sound('BaGu');
    // By now 1.8 seconds have passed since he leapt, and that clip lasts 0.9, so the laughing loop
    // does not cut it short.
    this.loop('Bar', 'Ba_ShuoHua');
    this.Lose();
  }

  private async isRobbed(): Promise<void> {
    await this.move('Nai', 0.3, { x: -205, y: -120 });
    void this.play('Bar', 'Ba_Qiang');
    await this.wait(0.4);
    this.sound('BaQiang');
    await this.wait(0.4);
    this.sound('BaNai0');
    // Only the basket, a child of hers, disappears. She herself is still needed for the fall.
    this.hide('Nai/Nai_1');
    await this.wait(0.8);
    this.sound('BaNai');
    void this.play('Nai', 'Nai_Dao');
    this.Lose();
  }

  // ---- three against him

  checkCanChange(): void {
    if (this.isChecking || !this.canMove) return;
    // Stays true once the three have joined, and is released only when they are too far apart.
    this.isChecking = true;
    const [shen, gu, nai] = women.map((name) => this.child(name).position);
    const ways = [distance(shen, gu), distance(gu, nai), distance(shen, nai)];
    // Two short distances out of three are enough, so the women may stand in a chain. At x 0, 70
    // and 140 the distances are 70, 70 and 140, and they join. One close pair gives a single short
    // distance and does not.
    if (ways.filter((way) => way <= together).length >= 2) void this.changeFuLian();
    else this.isChecking = false;
  }

  async changeFuLian(): Promise<void> {
    this.canMove = false;
    this.sound('Fl');
    // Read before anything moves, because Shen's place is where the others go and where the new
    // figure is set. If she stands at -235, -455, the limits below turn that into -150, -305.
    const { x, y } = this.child('Shen').position;
    await this.together(
      this.move('Shen', 0.5, { scale: 0 }),
      this.move('Gu', 0.5, { x, y, scale: 0 }),
      this.move('Nai', 0.5, { x, y, scale: 0 }),
    );
    // The shrinking has to be over first, or the women would vanish at full size.
    this.hide(...women);
    // The three need more room than one of them.
    this.child('FuLian').position = {
      x: Math.max(-150, Math.min(150, x)),
      y: Math.min(y + 150, -240),
    };
    this.show('FuLian', 'fulianbeijin');
    void this.play('FuLian', 'FuLian_ChuXian');
    void this.play('Bar', 'Ba_Pa');
    await this.wait(0.8);
    this.sound('afraid');
    await this.wait(1.2);
    this.sound('changeFl');
    await this.wait(1.2);
    void this.play('FuLian', 'FuLian_Tiao');
    this.sound('flMove');
    await this.move('FuLian', 0.2, { x: 7, y: 230 });
    await this.wait(1);
    this.sound('flKick');
    void this.play('Bar', 'Ba_Sui');
    this.show('ef');
    // Only y is given, so the figure comes straight down from 230 to 60 while he already falls
    // apart.
    await this.move('FuLian', 0.1, { y: 60 });
    this.Win(2);
  }
}
