// A poor nest (窝) gets rich (富): a cat on its roof presses 八 to 一, and what the cat has left of its
// fish becomes earth (土), with which 冂 is a field (田).
import type { Point } from '../../../stage/geometry';
import { instantiate, type NodeData } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Where the cat eats, at the feet of the man in 窝, and its place on top. */
export const meal = { x: -58, y: -300 };
const roof = { x: -60, y: 138 };
/** Where the cat belongs, and where the man digs. */
export const rug = { x: 218, y: -440 };
export const beside = { x: -262, y: -448 };
/** How far the cat leaps to the left. */
const leap = 197;

export class level22 extends StoryLevel {
  isCatSleep = true;
  clickMaoNum = 0;
  canClickMao = true;
  /** The man has left 窝. */
  isChangeRen = false;
  isWenHao = false;
  curStepNum = 0;
  footStep: NodeData | null = null;

  protected override opens(): void {
    this.sound('poor');
  }

  // ---- the cat

  /** The first tap wakes it, the fourth is one too many. */
  async clickMao(isPulled = false): Promise<void> {
    if (!this.canMove || !this.canClickMao) return;
    this.canClickMao = false;
    this.clickMaoNum++;
    this.hide('Xiang');
    if (this.clickMaoNum === 4) return this.maoZhaMao();
    // Whoever pulls at a sleeping cat has it in the hand at once.
    if (isPulled) await this.changeMao();
    else await this.locked(() => (this.clickMaoNum === 1 ? this.changeMao() : this.grumble()));
    await this.wait(1);
    this.canClickMao = true;
  }

  private async changeMao(): Promise<void> {
    this.isCatSleep = false;
    this.sound('cat1');
    await this.play('Mao', 'Mao_Bian');
    // It may have gone on to its meal meanwhile.
    if (this.actor('Mao').animation === 'Mao_Bian') this.loop('Mao', 'Mao_Stand');
  }

  private async grumble(): Promise<void> {
    this.sound('enen');
    await this.play('Mao', 'Mao_DianJi');
    this.loop('Mao', 'Mao_Stand');
  }

  /** Let go on its rug, it lies down where it was. */
  moveMao(): void {
    void this.move('Mao', 0.5, { x: rug.x });
  }

  async maoZhaMao(): Promise<void> {
    this.canMove = false;
    this.sound('maojiao');
    await this.wait(1);
    // A cat that has slept till now dreams no more.
    this.hide('Xiang');
    void this.leapsInside();
    await this.play('Mao', 'Mao_Zha');
    this.show('ef_GouZhua');
    void this.play('ef_GouZhua', 'animation');
    this.sound('zhuazi');
    this.Lose();
  }

  /** Near the left edge it comes down where the player sees it. */
  private async leapsInside(): Promise<void> {
    const nearest = leap + 110 - stage.visible.width / 2;
    if (this.child('Mao').x > nearest) return;
    await this.wait(0.4);
    await this.move('Mao', 0.34, { x: nearest });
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
  async maoLaShi(): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.piece('Mao').canMove = false;
    await this.move('Mao', 1, { x: meal.x, y: meal.y - 60 });
    this.sound('cat3');
    await this.move('Mao', 1, { scaleX: -1 });
    await this.move('Mao', 1, { scaleX: 1 });
    this.sound('pupu');
    await this.play('Mao', 'Mao_La');
    this.show('maoShit');
    this.sound('jump');
    void this.play('Mao', 'Mao_Tiao');
    await this.move('Mao', 0.3, { x: roof.x, y: roof.y + 130 }, 'quadOut');
    await this.move('Mao', 0.3, { y: roof.y }, 'quadIn');
    this.landed();
    // The man may have begun to dig.
    if (this.piece('Ren').canMove) this.canMove = true;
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

  /** Whoever lets go of him has taken him out. */
  changeRen(): void {
    this.isChangeRen = true;
    this.hide('Ren/part');
    this.show('Ren/alive');
    const isPuzzled = !this.isCatSleep && !this.isWenHao;
    this.isWenHao ||= isPuzzled;
    this.sound(isPuzzled ? 'cat2' : 'poor');
  }

  /** The cat scratches whoever comes too near, until it has its nest. */
  meetsMao(): void {
    if (this.isChangeRen && this.canMove && this.piece('Mao').canMove) void this.maoZhaMao();
  }

  /** Also while the cat is still on its way up. */
  async renChanShi(): Promise<void> {
    if (!this.piece('Ren').canMove) return;
    this.piece('Ren').canMove = false;
    this.canMove = false;
    await this.move('Ren', 0.5, beside);
    await this.wait(1);
    this.hide('Ren');
    this.show('Ren_Chan');
    this.loop('Ren_Chan', 'Chan');
    this.sound('chan');
    await this.move('maoShit/bones', 1, { opacity: 0 });
    this.hide('maoShit/bones');
    await this.wait(0.5);
    this.show('tuNode');
    void this.play('tuNode/puff', 'animation');
    this.sound('pop');
    await this.wait(1);
    this.loop('Ren_Chan', 'stand');
    this.sound('soil');
    this.canMove = true;
  }

  async tianTu(): Promise<void> {
    const earth = this.piece('tuNode/tu');
    if (!earth.canMove) return;
    earth.canMove = false;
    this.canMove = false;
    const place = this.child('tuNode').fromWorld(this.child('maoShit').worldPosition);
    await this.move(earth.node, 0.3, { ...place, angle: 0, opacity: 0 });
    this.sound('pop');
    void this.move('rich', 0.6, { opacity: 255 });
    await this.play('Wo1', 'Wo_Fu');
    this.sound('win');
    this.Win(2.5);
    this.show('gold');
    this.loop('Ren_Chan', 'cheer');
    this.loop('Mao', 'happy');
  }

  clickWo(): Promise<void> {
    return this.locked(async () => {
      this.sound('poor');
      const nest = this.child('Wo').active ? 'Wo' : 'Wo1';
      await this.move(nest, 0.3, { scale: 1.06 });
      await this.wait(0.5);
      await this.move(nest, 0.3, { scale: 1 });
    });
  }
}
