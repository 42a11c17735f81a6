// 掩耳盗铃, done well: not his own ears are covered but the dog's. 龙 on 耳 makes 聋.
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** What the painter left out, in the order in which it is added. */
export const missing = ['longZui', 'longJiao', 'longYan'];

/**
 * Tapping the bell or the dog sets canMove to false and leaves it so, as the level is then
 * decided. Whether the bell wins or loses hangs on isDogSleep alone.
 */
export class level17 extends StoryLevel {
  /** The dog is deaf. */
  isDogSleep = false;
  /**
   * Also the index of the next part in missing, so it must not be used again once it reaches 3.
   */
  clickLongNum = 0;
  /**
   * False once the dragon is whole. Until then dragLong gives 耳 nothing to be dropped on, as there
   * is no 龙 yet.
   */
  canClickLong = true;
  canClickLing = true;
  canClickDog = true;

  override start(): void {
    super.start();
    // Pulling at the bell rings it only when the dog is deaf. Before that the condition stops it,
    // so a mere drag cannot lose the level as a tap does.
    this.alsoByDragging(() => this.isDogSleep && this.clickLing(), 'LingClick');
  }

  protected override opens(): void {
    this.sound('ren');
  }

  /** Mouth, horn, eye: then the dragon is whole, and speaks. */
  async clickLong(_event?: TouchEvent): Promise<void> {
    if (!this.canMove || !this.canClickLong) return;
    this.show(missing[this.clickLongNum++]);
    this.sound('longYin');
    if (this.clickLongNum < missing.length) return;
    // Closed before the first wait, so that a fourth tap cannot ask for a part that does not
    // exist.
    this.canClickLong = false;
    // Long_Tu starts at 2 and lasts a second, which leads straight into the loop at 3.
    await this.locked(() =>
      this.steps('Long', [
        [0.5, () => this.awake()],
        [2, () => void this.tuLong()],
        [3, () => this.loop('Long', 'Long_DaiJi')],
      ]),
    );
  }

  private awake(): void {
    // The loop shows the same three parts inside the figure itself, so the separate ones go in the
    // same step.
    this.hide(...missing);
    this.loop('Long', 'Long_DaiJi');
  }

  async tuLong(): Promise<void> {
    void this.play('Long', 'Long_Tu');
    this.sound('longTu');
    // 龙 has scale 0 in the scene, so this move is also what makes it visible.
    await this.move('LongWord', 0.5, { x: -150, y: 330, scale: 0.8 });
    this.piece('LongWord').settle();
  }

  /** 龙 and 耳 make 聋. */
  changeLong(): Promise<void> {
    return this.locked(async () => {
      this.sound('compose');
      // 龙 comes to stand 110 above 耳, whichever of the two was dragged. Ren steps to x 90, where
      // Ren1 waits hidden, so that the later swap does not jump.
      await this.together(
        this.move('LongWord', 0.3, { x: 228, y: -90 }),
        this.move('Ren', 0.3, { x: 90 }),
      );
      void this.play('Er', 'Er_Long');
      void this.play('Ren', 'Ren');
      // 耳 changes for the same half second, so waiting for this clip covers both.
      await this.play('LongWord', 'Long_Bian');
      this.hide('LongWord', 'Er', 'Ren');
      this.show('LongWord2', 'Ren1');
      this.piece('LongWord2').settle();
    });
  }

  /** The dog hears nothing any more. */
  changeDog(): Promise<void> {
    return this.locked(async () => {
      this.sound('chibie');
      await this.move('LongWord2', 0.3, { scale: 0, opacity: 0 });
      this.hide('LongWord2');
      this.loop('Dog', 'Gou_Idle');
      this.show('Xiang');
      // Set last, after the word has vanished: from here the bell wins and taps on the dog do
      // nothing.
      this.isDogSleep = true;
    });
  }

  async clickLing(_event?: TouchEvent): Promise<void> {
    if (!this.canMove || !this.canClickLing) return;
    this.canMove = false;
    this.canClickLing = false;
    this.sound('ling');
    this.loop('Ling', 'LingDang');
    if (!this.isDogSleep) {
      // Lets the bell ring for a second before the dog comes. Nothing else can be started
      // meanwhile, as canMove is false.
      this.scheduleOnce(() => void this.bite(), 1);
      return;
    }
    this.Win(3.5);
    this.loop('Ren1', 'animation');
    // Ends at the very point where Ren2 stands with the bell, so he can replace both Ren1 and
    // Ling.
    await this.move('Ren1', 2, { x: -200, y: -105, scale: 0.8 });
    this.sound('laugh');
    this.hide('Ling', 'Ren1');
    this.show('Ren2');
  }

  clickDog(_event?: TouchEvent): void {
    if (!this.canMove || !this.canClickDog || this.isDogSleep) return;
    this.canMove = false;
    this.canClickDog = false;
    void this.bite();
  }

  private async bite(): Promise<void> {
    this.Lose(4);
    this.loop('Dog', 'Gou_Move');
    this.sound('dogShout');
    await this.wait(0.3);
    await this.shift('Dog', 0.4, { x: 200 });
    await this.wait(0.6);
    await this.shift('Dog', 0.4, { x: 250 });
    await this.wait(0.2);
    this.sound('beBit');
    this.loop('Dog', 'Gou_Stand');
    // Ren is on stage until 聋 is made, Ren1 after that, and the dog can bite in either state.
    const thief = this.child('Ren').active ? 'Ren' : 'Ren1';
    void this.play(thief, 'bitten');
  }

  clickRen(_event?: TouchEvent): Promise<void> {
    return this.react('Ren', { sound: 'ren', rearm: 3, locks: true });
  }
}
