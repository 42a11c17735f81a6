// A poor nest (窝) gets rich (富): a cat on its roof presses 八 to 一, and what the cat has left of its
// fish becomes earth (土), with which 冂 is a field (田).
import type { Point } from '../../../stage/geometry';
import { instantiate, type NodeData } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** The opening of the nest, and the cat's place on top of it. */
export const opening = { x: -58, y: -232 };
export const roof = { x: -60, y: 138 };
/** Where the man stands when he has left it. */
export const beside = { x: -262, y: -448 };

export class level22 extends StoryLevel {
  isCatSleep = true;
  clickMaoNum = 0;
  canClickMao = true;
  /** The man has left 窝. */
  isChangeRen = false;
  isWenHao = false;
  curStepNum = 0;
  footStep: NodeData | null = null;
  /** The cat sits on the roof. */
  isUp = false;
  private isFertile = false;

  override start(): void {
    super.start();
    this.piece('Ren').setPrePos(beside);
  }

  protected override opens(): void {
    this.sound('poor');
  }

  // ---- the cat

  /** The first tap wakes it, the fourth is one too many. */
  async clickMao(): Promise<void> {
    if (!this.canMove || !this.canClickMao) return;
    this.canClickMao = false;
    this.clickMaoNum++;
    this.hide('Xiang');
    if (this.clickMaoNum === 4) return this.maoZhaMao();
    await this.locked(() => (this.clickMaoNum === 1 ? this.changeMao() : this.grumble()));
    await this.wait(0.3);
    this.canClickMao = true;
  }

  /** Whoever pulls at it need not wait until it has stretched. */
  async wakeMao(): Promise<void> {
    if (!this.canClickMao) return;
    this.clickMaoNum++;
    this.hide('Xiang');
    await this.changeMao();
  }

  private async changeMao(): Promise<void> {
    this.isCatSleep = false;
    this.sound('cat1');
    await this.play('Mao', 'Mao_Bian');
    // It may have gone on to its meal meanwhile.
    if (this.actor('Mao').animation === 'Mao_Bian') this.loop('Mao', 'Mao_Stand');
  }

  private async grumble(): Promise<void> {
    this.sound(this.clickMaoNum === 3 ? 'last' : 'enen');
    await this.play('Mao', 'Mao_DianJi');
    this.loop('Mao', 'Mao_Stand');
  }

  /** The fish of its dream: where that goes, the cat goes. */
  async lureMao(): Promise<void> {
    await this.wakeMao();
    if (!this.isUp) await this.maoLaShi();
  }

  /** To be stroked is to be woken once more. */
  async petMao(): Promise<void> {
    if (this.isUp) this.sound('roof');
    else if (this.isCatSleep) this.sound('hush');
    else await this.clickMao();
  }

  private async maoZhaMao(): Promise<void> {
    this.canMove = false;
    this.sound('maojiao');
    await this.wait(1);
    await this.play('Mao', 'Mao_Zha');
    this.show('ef_GouZhua');
    void this.play('ef_GouZhua', 'animation');
    this.sound('zhuazi');
    this.Lose();
  }

  createFootStep(from: Point, to: Point): void {
    if (!this.footStep) return;
    const print = this.child('steps').addChild(instantiate(this.footStep));
    print.worldPosition = from;
    const heading = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI - 90;
    print.angle = heading + Math.floor(stage.random() * 30) - 15;
    if (++this.curStepNum % 18 === 0) void this.play('Mao', 'Mao_DianJi');
  }

  /** It has a meal in the nest, leaves the bones there, and takes the roof. */
  maoLaShi(): Promise<void> {
    return this.locked(async () => {
      if (!this.isChangeRen) await this.makeRoom();
      await this.move('Mao', 0.5, { x: opening.x, y: opening.y - 110 });
      this.sound('cat3');
      await this.wait(1);
      this.sound('pupu');
      await this.play('Mao', 'Mao_La');
      this.show('maoShit');
      this.isUp = true;
      this.sound('jump');
      void this.play('Mao', 'Mao_Tiao');
      await this.move('Mao', 0.35, { x: roof.x, y: roof.y + 130 }, 'quadOut');
      await this.move('Mao', 0.2, { y: roof.y }, 'quadIn');
      this.landed();
      await this.wait(1);
    });
  }

  private landed(): void {
    this.hide('Wo');
    this.show('Wo1', 'ef_Smoke');
    void this.play('ef_Smoke', 'animation');
    void this.play('Wo1', 'Wo_Heng');
    this.sound('luodi');
    this.sound('flat');
    this.loop('Mao', 'Mao_Stand');
  }

  // ---- the man

  changeRen(): void {
    if (this.isChangeRen) {
      const cat = this.isCatSleep ? 'wake' : 'invite';
      this.sound(this.isUp ? 'bones' : cat);
      return;
    }
    this.isChangeRen = true;
    this.hide('Ren/part');
    this.show('Ren/alive');
    this.sound('out');
    if (this.isCatSleep || this.isWenHao) return;
    this.isWenHao = true;
    this.sound('cat2');
  }

  /** The cat does not wait until somebody takes him out. */
  private async makeRoom(): Promise<void> {
    this.changeRen();
    this.sound('push');
    await this.move('Ren', 0.4, { ...beside }, 'quadOut');
  }

  async renChanShi(): Promise<void> {
    await this.locked(async () => {
      this.sound('bones');
      await this.move('Ren', 0.5, { ...beside });
      this.hide('Ren');
      this.show('Ren_Chan');
      this.loop('Ren_Chan', 'Chan');
      this.sound('chan');
      await this.move('maoShit/bones', 1, { opacity: 0 });
      this.hide('maoShit/bones');
      this.sound('chan');
      await this.wait(0.5);
      this.show('tuNode');
      this.isFertile = true;
      this.sound('pop');
      await this.play('tuNode/puff', 'animation');
      this.loop('Ren_Chan', 'stand');
      this.sound('soil');
    });
  }

  async tianTu(): Promise<void> {
    this.canMove = false;
    const place = this.child('tuNode').fromWorld(this.child('maoShit').worldPosition);
    await this.move('tuNode/tu', 0.3, { ...place, angle: 0, opacity: 0 });
    this.sound('pop');
    void this.move('rich', 0.6, { opacity: 255 });
    await this.play('Wo1', 'Wo_Fu');
    this.sound('win');
    this.Win(3.5);
    this.show('gold');
    this.loop('Ren_Chan', 'cheer');
    this.loop('Mao', 'happy');
  }

  clickWo(): void {
    if (!this.canMove) return;
    this.ask();
    void this.bounce();
  }

  /** What comes next. */
  ask(): void {
    this.sound(this.isFertile ? 'fill' : this.isUp ? 'bones' : 'poor');
  }

  private async bounce(): Promise<void> {
    const nest = this.isUp ? 'Wo1' : 'Wo';
    await this.move(nest, 0.15, { scale: 1.06 });
    await this.move(nest, 0.15, { scale: 1 });
  }
}
