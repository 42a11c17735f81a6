// 姜 sits by the river as old Jiang did: a rod of his own third stroke, a straight hook, and 女 on it.
import { managers } from '../../../engines/gameEngine';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { fish } from './fish';

/** A rod breaks when it is plucked that often. */
const patience = 3;

/** How high 女 is, and so how deep he sinks without her. */
const depth = 88;

export class level51 extends StoryLevel {
  canClickBird = true;
  clickTime = 0;
  /** The stroke is long. */
  isChangeJiang = false;

  override start(): void {
    super.start();
    // A peach for bait, and a fish caught by hand.
    this.alsoByDragging(() => this.canMove && this.sound('peach'), 'Bird');
    this.alsoByDragging(() => this.canMove && this.sound('slippery'), 'Fish');
  }

  protected override opens(): void {
    if (!this.child('Nv').active) this.sound('want');
  }

  clickRen(): void {
    const shaken = { sound: 'clickJiang', clip: 'Jiang_Dou', idle: 'Jiang_Stand' };
    void this.react('Jiang', { ...shaken, rearm: 2, locks: true });
  }

  clickFish(): void {
    if (this.canMove)
      void this.react('Fish', { sound: 'clickFish', clip: 'Yu_Tiao', idle: 'Yu_You' });
  }

  async clickYuGan(): Promise<void> {
    await this.locked(async () => {
      if (++this.clickTime === patience) {
        this.sound('yuGanBroke');
        this.sound('snapped');
        this.Lose();
        await this.play('Jiang', 'YuGan_Duan');
        return;
      }
      this.sound('clickYuGan');
      this.sound('careful');
      await this.play('Jiang', 'YuGan_Dou');
      this.loop('Jiang', 'YuGan_Stand');
    });
  }

  // ---- the rod

  async changeJiang1(handle: Node): Promise<void> {
    await this.locked(async () => {
      this.isChangeJiang = true;
      this.sound('jiangChang');
      await this.play('Jiang', 'Jiang_Chang');
      this.hide(handle, 'Jiang/btn');
      this.show('Jiang/JiangChild1');
    });
  }

  async changeJiang2(handle: Node): Promise<void> {
    await this.locked(async () => {
      this.sound('shuaiGan');
      await this.play('Jiang', 'Jiang_Shuai');
      this.hide(handle);
      this.loop('Jiang', 'YuGan_Stand');
      this.show('Jiang/JiangChild2', 'Nv');
    });
  }

  // ---- the fish

  async changeNv(): Promise<void> {
    this.canMove = false;
    await this.move('Nv', 0.2, { ...this.child('hook').position, scale: 0.7 });
    this.sound('nvChange');
    void this.play('Nv', 'Nv_Dou');
    // What stood on her sits down on the rock.
    this.sound('sits');
    for (const name of ['Jiang', 'Nv']) void this.shift(name, 0.3, { y: -depth }, 'quadIn');
    this.stops('Fish');
    // Beside her, so that its words do not cover what it is in love with.
    const beside = this.child('hook').x - 250;
    const swimmer = this.child('Fish');
    swimmer.scaleX = swimmer.x < beside ? 1 : -1;
    await this.move(swimmer, 0.5, { x: beside, y: -400 });
    swimmer.scaleX = 1;
    await this.wait(0.5);
    await this.play('Fish', 'Yu_Yao_01');
    // The bird may have been faster.
    if (this.hadEnd) return;
    this.Win();
    this.stops('Fish');
    void this.isInLove();
  }

  private async isInLove(): Promise<void> {
    this.loop('Fish', 'Yu_Yao_02');
    this.sound('fishLove');
    this.show('Fish/AiXin1', 'Fish/AiXin2');
    await this.wait(0.6);
    this.sound('yuShangGou');
    const { x, y } = this.child('hook');
    await this.move('Fish', 0.3, { x: x + 30, y: y - depth - 165, angle: 70 });
    // Out of the water with both.
    this.sound('shiInWater');
    this.show('splash');
    void this.play('splash', 'animation');
    this.loop('Jiang', 'YuGan_Qi');
    await this.together(
      this.shift('Fish', 0.5, { x: -79, y: 124 }, 'backOut'),
      this.shift('Nv', 0.5, { x: -79, y: 124 }, 'backOut'),
    );
    await this.wait(0.8);
    this.sound('win');
  }

  // ---- the bird

  private stops(name: 'Fish' | 'Bird'): void {
    this.child(name).get(fish)?.stopMove();
  }

  /** What it carries falls on whoever is below. Who is quick can still catch the fish. */
  async clickBird(): Promise<void> {
    if (!this.canMove || !this.canClickBird) return;
    this.canClickBird = false;
    const wings = managers().soundMgr.playSound(this.pathOf('clickBirdFly'));
    this.stops('Bird');
    const isAboveFish = this.isChangeJiang;
    if (isAboveFish) this.stops('Fish');
    const { x } = this.child(isAboveFish ? 'Fish' : 'Jiang');
    const bird = this.child('Bird');
    bird.scaleX = bird.x < x ? 1 : -1;
    await this.move(bird, 0.5, { x });
    managers().soundMgr.stopSound(await wings);
    this.sound('birdLaShi');
    await this.play('Bird', 'Niao_La');
    this.loop('Bird', 'Niao_Fly');
    const load = this.child('Shit');
    load.position = { x, y: bird.y - 60 };
    this.hide('Bird/load');
    this.show(load);
    await (isAboveFish ? this.scaresTheFish(load) : this.hitsHisHead(load));
  }

  private async hitsHisHead(load: Node): Promise<void> {
    const { x, y } = this.child('Jiang');
    this.sound('shiAtHead');
    await this.move(load, 0.5, { y: y + 160 }, 'quadIn');
    this.sound('hit');
    this.sound('jiangZa');
    this.loop('Jiang', 'Jiang_BeiZa');
    this.Lose();
    await this.move(load, 0.2, { x: x + 90, y: y + 210, angle: -120 }, 'quadOut');
    await this.move(load, 0.4, { x: x + 170, y: y - 90, angle: -300 }, 'quadIn');
  }

  private async scaresTheFish(load: Node): Promise<void> {
    const swimmer = this.child('Fish');
    await this.move(load, 0.5, { y: swimmer.y + 40 }, 'quadIn');
    this.hide(load);
    this.child('splash').position = load.position;
    this.show('splash');
    void this.play('splash', 'animation');
    this.sound('shiInWater');
    this.sound('scared');
    swimmer.scaleX = 1;
    await this.move(swimmer, 1, { x: stage.visible.width / 2 + 200 });
    this.Lose();
  }
}
