// A bull runs at what is red, and 人 has nothing red about him. Or has he? It is his year.
import { managers } from '../../../engines/gameEngine';
import { distance, type Point } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** So near the bull's horns arrive. */
const reach = 230;

/**
 * curTarget carries the state of the story: 'Ren' while he is dressed, later the path of the
 * shorts. clickNiu rouses the bull, update runs it towards goal, and niuZhuang picks the ending by
 * that same field.
 */
export class level23 extends StoryLevel {
  /**
   * Layers still on him; undress counts them down, and at zero the shorts may be moved.
   */
  clothNum = 2;
  /** What the bull runs at. */
  curTarget = 'Ren';
  moveNiu = false;
  moveSpeed = 200;
  private curAudioId: number | undefined;

  override start(): void {
    super.start();
    this.piece('Ren/ren_5').canMove = false;
    // Who pulls at the bull does not mean to be run down.
    this.alsoByDragging(() => this.curTarget !== 'Ren' && this.clickNiu(), 'Niu');
  }

  protected override opens(): void {
    this.sound(this.curTarget === 'Ren' ? 'noCloth' : 'cold');
  }

  /**
   * The shorts lie deeper, under Ren, so the target's world place is turned into this node's
   * coordinates, with which the bull's position is compared.
   */
  private get goal(): Point {
    return this.node.fromWorld(this.child(this.curTarget).worldPosition);
  }

  clickRen(): Promise<void> {
    return this.locked(async () => {
      const target = this.child(this.curTarget);
      this.sound('clickMan');
      await this.move(target, 0.3, { scale: 1.2 });
      await this.wait(0.5);
      await this.move(target, 0.3, { scale: 1 });
    });
  }

  dragUpCloth(): Promise<void> {
    this.sound('dtragUp');
    return this.undress('Ren/ren_1', 150);
  }
  dragDownCloth(): Promise<void> {
    this.sound('dragDown');
    return this.undress('Ren/ren_3', -150);
  }

  /**
   * The layer is made fast first, so that it cannot be pulled again and counted twice. Only the
   * slide is locked; the count falls after it and before the fade.
   */
  private async undress(layer: string, y: number): Promise<void> {
    this.piece(layer).canMove = false;
    await this.locked(() => this.shift(layer, 0.5, { y }, 'quadOut'));
    if (--this.clothNum === 0) this.piece('Ren/ren_5').canMove = true;
    await this.move(layer, 0.5, { opacity: 0 });
    this.hide(layer);
  }

  /** Off they go, and he stands there in the wind. */
  async setNewTarget(): Promise<void> {
    this.curTarget = 'Ren/ren_5';
    this.sound(stage.random() < 0.5 ? 'cheKz0' : 'cheKz1');
    this.hide('Ren/body');
    this.show('Ren1');
    await this.play('Ren1', 'Dou_01');
    // The level may have ended while Dou_01 played; then neither the loop nor the complaint may
    // start.
    if (this.hadEnd) return;
    this.loop('Ren1', 'Dou_02');
    this.sound('cold');
  }

  /**
   * Shorts that lie within 170 of the bull are in the way of a tap on him, so a tap on them rouses
   * him too. Farther off it does nothing.
   */
  clickShorts(): void {
    if (this.curTarget === 'Ren') void this.clickRen();
    else if (distance(this.goal, this.child('Niu').position) < 170) void this.clickNiu();
  }

  clickRen1(): void {
    if (this.canMove) this.sound('cold');
  }

  async clickNiu(): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.sound('bianNiu');
    const bull = this.child('Niu');
    const { x, y } = this.goal;
    const isRight = x > bull.x;
    // The tilt follows the slope to the goal, but stays within 40 degrees: a goal 100 to the left
    // and 200 above gives a rise of about 63, cut to 40, and so an angle of -40.
    const rise = (Math.atan2(y - bull.y, Math.abs(x - bull.x)) * 180) / Math.PI;
    const angle = Math.max(-40, Math.min(40, rise)) * (isRight ? 1 : -1);
    bull.scaleX = isRight ? -1 : 1;
    await this.together(this.play('Niu', 'Bian'), this.move('Niu', 0.8, { angle }));
    this.sound('niuJiao');
    this.loop('Niu', 'Pao');
    if (this.curTarget === 'Ren') this.sound('notMe');
    await this.wait(1);
    this.loop('Niu', 'Zhuang_01');
    // The id has to be there before moveNiu is set, since niuZhuang stops the gallop by it.
    this.curAudioId = await managers().soundMgr.playSound(this.pathOf('niuPao'));
    this.moveNiu = true;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.moveNiu) return;
    const bull = this.child('Niu');
    const { x, y } = this.goal;
    const far = distance(bull.position, { x, y });
    if (far <= reach) {
      // Cleared before the call, or the next frame would start a second collision.
      this.moveNiu = false;
      void this.niuZhuang();
      return;
    }
    // The share of the remaining way for this frame: at 400 away, 0.02 seconds make 4 units, or
    // 0.01. Here far is greater than reach, so it cannot be zero.
    const step = (this.moveSpeed * dt) / far;
    bull.position = { x: bull.x + (x - bull.x) * step, y: bull.y + (y - bull.y) * step };
  }

  private async niuZhuang(): Promise<void> {
    managers().soundMgr.stopSound(this.curAudioId);
    this.sound('hit');
    // Kept as a promise, so that wearsThem can run during the blow when the shorts are the target.
    const hit = this.play('Niu', 'Zhuang_02');
    if (this.curTarget === 'Ren') {
      await hit;
      this.sound('renCj');
      this.Lose();
      const x = -stage.visible.width / 2 - 100;
      await this.move('Ren', 1, { x, y: 200, angle: 1800, scale: 0.5, opacity: 0 });
      return;
    }
    await this.wearsThem();
    await hit;
    this.mounts();
    this.loop('Niu', 'Yun');
    this.Win();
    this.loop('Ren1', 'Xiao');
    this.sound('xiao');
    await this.wait(2);
    this.sound('dark');
  }

  /** Where the bull has run into him, there is room on its back. */
  private mounts(): void {
    // Only the sideways distance decides: with Ren1 at x -178, a bull that stops at -96 is 82 away
    // and takes him up.
    const { x, y } = this.child('Niu').position;
    if (Math.abs(this.child('Ren1').x - x) > 240) return;
    void this.move('Ren1', 0.4, { x: x + 70, y: y + 112, scale: 0.55 }, 'backOut');
  }

  /** Over both horns, and over the eyes. */
  private async wearsThem(): Promise<void> {
    const bull = this.child('Niu');
    const shorts = this.child('Ren/ren_5');
    // Levelled first, because the next step reads a point on the bull, and a tilt would shift it.
    await this.move(bull, 0.15, { angle: 0 });
    const head = shorts.parent?.fromWorld(bull.toWorld({ x: -84, y: 74 }));
    await this.move(shorts, 0.3, { ...head, angle: 8 });
  }
}
