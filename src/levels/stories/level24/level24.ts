// 我 is afraid of the dog, and the dog of noise. Five quacks of a duck make a 嘎 that can walk.

import { Bezier } from '../../../Game/Obj/Bezier';
import { wiggle } from '../../../kit/wiggle';
import { awayFrom, corners, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { thumb } from '../../baseScript/catching';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** So many quacks of one duck become somebody. */
const enough = 5;
const ducks = ['Ya1', 'Ya2'];
/** Those that hang in the air. */
export const quacks = ducks.flatMap((duck) =>
  Array.from({ length: enough - 1 }, (_, i) => `${duck}/ga${i + 1}`),
);
/** So far his side of the river reaches. */
const bank = -180;

export class level24 extends StoryLevel {
  clickYa1 = 0;
  clickYa2 = 0;
  isShowGazi = false;
  /** Somebody has sent 嘎 off while it was still growing. */
  private isAwaited = false;

  override start(): void {
    super.start();
    const isOver = (name: string, { location }: TouchEvent) =>
      awayFrom(location, corners(this.child(name).ownBox)) <= thumb;
    this.alsoByDragging((event) => {
      if (ducks.some((duck) => isOver(duck, event))) this.isGoose();
      else void this.clickWo();
    }, 'Wo');
    this.alsoByDragging(() => this.clickGaZi(), 'Ga');
    for (const duck of ducks) {
      this.alsoByDragging((event) => {
        if (isOver('Wo', event)) this.isGoose();
        else this.asksDuck(duck);
      }, duck);
    }
  }

  /** 我 and a bird (鸟) are 鹅, who makes a poem and no noise. */
  private isGoose(): void {
    if (!this.canMove) return;
    this.sound('goose');
    wiggle(this.child('Wo'), 8);
    this.scheduleOnce(() => this.canMove && !this.isShowGazi && this.sound('noise'), 1.8);
  }

  protected override async opens(): Promise<void> {
    if (!this.canMove) return;
    if (this.isShowGazi) return this.sound('ready');
    this.sound('how');
    await this.wait(2.2);
    if (this.canMove && !this.isShowGazi) this.sound('noise');
  }

  private along(path: string, actor: string, seconds: number): Promise<void> {
    this.child(path).get(Bezier)?.startMove(this.child(actor), seconds);
    return this.wait(seconds);
  }

  clickYazi(): void {
    if (this.canMove) this.quack('Ya1', ++this.clickYa1);
  }
  clickYazi2(): void {
    if (this.canMove) this.quack('Ya2', ++this.clickYa2);
  }
  /** Whoever taps what a duck has said means the duck. */
  quackAgain({ parent }: Node): void {
    this.asksDuck(parent?.name);
  }
  private asksDuck(name?: string): void {
    if (name === 'Ya1') this.clickYazi();
    else this.clickYazi2();
  }

  /** Its quacks hang in the air, until there are enough of them. It keeps pace with the fastest finger. */
  private quack(duck: string, count: number): void {
    this.sound('clickYa');
    if (count >= enough && !this.isShowGazi) {
      void this.comesOut(duck);
      return;
    }
    void this.play(duck, 'Ya_Ga_01');
    if (this.isShowGazi) return;
    const one = this.child(`${duck}/ga${count}`);
    one.scale = 0;
    this.show(one);
    void this.move(one, 0.3, { scale: 1 }, 'backOut');
    if (count === 1) this.sound('same');
    if (count === 2) this.sound('stop');
    if (count === enough - 1) this.sound('more');
  }

  private async comesOut(duck: string): Promise<void> {
    await this.locked(() => this.becomes(duck));
    if (this.isAwaited) await this.clickGaZi();
  }

  private async becomes(duck: string): Promise<void> {
    this.isShowGazi = true;
    await this.play(duck, 'Ya_Ga_02');
    this.sound('gaZiShow');
    this.hide(...quacks);
    const ga = this.child('Ga');
    const { x, y } = this.child(duck).position;
    ga.position = { x, y: y + 90 };
    this.show(ga);
    await this.move(ga, 0.5, { x: -255, opacity: 255, scale: 1 }, 'backOut');
    this.sound('called');
    wiggle(ga, 6);
  }

  /** He is louder than any dog, and makes way for the others. */
  async clickGaZi(): Promise<void> {
    this.isAwaited = true;
    if (!this.canMove) return;
    this.canMove = false;
    this.loop('Ga', 'Ga_Zou');
    await this.move('Ga', 1, { x: -255, y: -20 });
    this.sound('gaZi');
    await this.move('Ga', 0.5, { x: -195 });
    this.sound('gaMove');
    await this.along('Bezier_Man', 'Ga', 2);
    await this.move('Ga', 0.3, { x: 245 });
    this.sound('gouDog');
    const eaten = this.play('Ga', 'Ga_Gou').then(() => this.loop('Ga', 'Ga_Bao'));
    await this.wait(0.5);
    await this.move('Gou1', 0.3, { x: 114, y: 0, scale: 0.1, opacity: 0, angle: -90 });
    this.hide('Gou1');
    await eaten;
    this.show('Ga/guest');
    this.sound('cosy');
    await this.wait(0.9);
    await this.move('Ga', 1, { x: stage.visible.width });
    await this.crosses();
  }

  private async crosses(): Promise<void> {
    this.sound('woMove');
    this.loop('Wo', 'Wo_Zou');
    await this.move('Wo', 0.5, { x: -195 });
    await this.along('Bezier_Man', 'Wo', 2);
    await this.move('Wo', 0.5, { x: 232, y: -20 });
    this.loop('Wo', 'Wo_Xiao');
    this.sound('over');
    this.Win(2);
  }

  clickGou(): void {
    if (!this.canMove) return;
    void this.react('Gou1', { sound: 'dogShoot', rearm: 2.5 });
    this.sound(this.isShowGazi ? 'afraid' : 'noise');
    wiggle(this.child('Gou1'), 6);
  }

  /** The stone leaves his hand where that is, and he has another one. */
  private async flies(seconds: number, to: Point): Promise<void> {
    const dot = this.child('Wo/WoDian');
    const stone = this.child('wo_3');
    stone.position = this.node.fromWorld(dot.worldPosition);
    this.hide(dot);
    this.show(stone);
    await this.move(stone, seconds, to, 'quadIn');
    this.hide(stone);
  }
  private hasAnother(): void {
    const dot = this.piece('Wo/WoDian');
    dot.node.position = dot.prePos ?? dot.node.position;
    this.show(dot.node);
    dot.goHome();
  }

  /** A stone in the water makes a duck talk. */
  async stoneToDuck(duck: 'Ya1' | 'Ya2'): Promise<void> {
    await this.locked(async () => {
      const { x, y } = this.child(duck);
      await this.flies(0.25, { x: x - 30, y: y + 16 });
      this.sound('plop');
      this.hasAnother();
    });
    this.asksDuck(duck);
  }

  /** Let go over nobody, it only falls. */
  async stoneFalls(): Promise<void> {
    const { x, y } = this.node.fromWorld(this.child('Wo/WoDian').worldPosition);
    if (x < bank) {
      this.sound('stone');
      return;
    }
    await this.locked(async () => {
      await this.flies(0.35, { x, y: Math.min(y - 60, -180) });
      this.sound('plop');
      this.hasAnother();
      this.sound('noise');
    });
  }

  // ---- what only brings the dog over

  async clickWo(): Promise<void> {
    if (!this.canMove) return;
    if (this.warnsFirst('dare')) return;
    this.canMove = false;
    this.sound('clickRen');
    await this.play('Wo', 'Wo_DianJi');
    await this.wait(0.6);
    await this.attack();
  }

  /** A stone for the dog: thrown, or let go right on him. */
  async dragDian(isThere = false): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.sound('take');
    if (isThere) await this.flies(0.2, this.child('Gou1').position);
    else {
      await this.play('Wo', 'Wo_Pao');
      this.hide('Wo/WoDian');
      this.show('wo_3');
      await this.along('Bezier_Stone', 'wo_3', 0.5);
      this.hide('wo_3');
    }
    this.sound('gouCj');
    await this.play('Gou1', 'Gou_JiZhong');
    if (this.warnsFirst('again')) {
      this.loop('Gou1', 'Gou_Stand');
      this.loop('Wo', 'Wo_Stand');
      this.hasAnother();
      this.canMove = true;
      return;
    }
    this.sound('angry');
    await this.wait(1.4);
    await this.attack('扔石头惹狗，狗可记仇！');
  }

  private async attack(why?: string): Promise<void> {
    this.hide('Gou1');
    this.show('Gou_Tiao');
    this.sound('dogShoot');
    this.loop('Gou_Tiao', 'Gou_Move');
    this.loop('Wo', 'Wo_Pa');
    await this.move('Gou_Tiao', 0.5, { x: 185 });
    await this.along('Bezier_Dog', 'Gou_Tiao', 2);
    await this.move('Gou_Tiao', 0.5, { x: -275 });
    this.hide('Gou_Tiao');
    this.show('Gou3');
    this.sound('bit');
    this.Lose(3, why);
    this.loop('Wo', 'Wo_Teng');
    await this.wait(1);
    this.sound('woCj');
  }
}
