// The cat has a day off. 套 holds a 大, and a 大 whose stroke is bent up is a trap (夹).
import { loosen } from '../../../kit/pieces';
import { clamp, distance, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { mouseGo } from './mouseGo';

/** Rice is as near as this when it meets the poison, or the trap. */
const near = 90;
/** What is put down nearer to the mouse it does not notice. */
const underItsNose = 50;
/**
 * Path of the 大 inside 套, and the prefix for its own children. The rice under it, `Tao/Tao_Da/Mi`,
 * is another node than the `Mi` that lies on the board.
 */
const trap = 'Tao/Tao_Da';

export class level29 extends StoryLevel {
  /** The trap is ready. */
  isShowJiaZi = false;
  /**
   * Set before the pouring begins, so changeMi runs once, and touchMi later hands over to
   * touchYao.
   */
  isMiPoision = false;
  /**
   * Set when the rice starts for the trap and not taken back. From then on a mouse that reaches
   * the end of its last leg does not lose the level.
   */
  private isBaited = false;

  private get mouse(): mouseGo {
    return this.child('Shu').get(mouseGo) as mouseGo;
  }

  protected override opens(): void {
    this.sound('dayOff');
  }

  clickMao(): void {
    if (!this.canMove) return;
    void this.react('Mao', { clip: 'Mao_Kan', idle: 'Mao_Shui' });
    this.sound('dayOff');
  }

  /** A place in the space of the level, whatever holds the thing. */
  private placeOf(name: string): Point {
    return this.node.fromWorld(this.child(name).worldPosition);
  }

  // ---- the trap

  /** It stays where it was let go, unless no finger would get there. */
  async changeDa(): Promise<void> {
    // The trap is a child of 套, so 套 must stop being movable first, or dragging it would carry the
    // trap along. The 大 is brought within reach while still hidden and shown afterwards, so no
    // jump is seen.
    await this.locked(async () => {
      this.piece('Tao').canMove = false;
      const { x, y } = this.placeOf(trap);
      const side = stage.visible.width / 2 - 60;
      // With a visible width of 750 the side is 315, so a 大 let go at (360, 400) ends up at (315,
      // 340).
      const inReach = { x: clamp(x, -side, side), y: clamp(y, -430, 340) };
      // The clamped point is in the space of the level, but a position counts from the parent,
      // hence the way through world space into that of 套.
      this.child(trap).position = this.child('Tao').fromWorld(this.node.toWorld(inReach));
      this.hide('Tao/DaZi');
      this.show(trap);
      await this.play(trap, 'Da_Bian');
      const stroke = this.child(`${trap}/JiaShang`);
      this.show(stroke);
      loosen(stroke);
      this.loop(trap, 'Tao_Stand');
      this.piece(trap).settle();
    });
  }

  async changeJiazi(): Promise<void> {
    await this.locked(async () => {
      this.sound('changeJia');
      // The stroke rises and fades in 0.2 s while the 大 changes for 0.45 s. Nobody waits for it,
      // and it is hidden once the longer clip is over.
      void this.shift(`${trap}/JiaShang`, 0.2, { y: 60, opacity: -255 });
      await this.play(trap, 'Da_Jia');
      this.hide(`${trap}/JiaShang`);
      this.loop(trap, 'Jia_Stand');
      this.isShowJiaZi = true;
    });
    // Rice may lie there already.
    this.checkMiInJiaZi();
  }

  /**
   * Both places are taken in the space of the level, because the trap hangs in 套 and the rice does
   * not. Rice 60 across and 60 down from the trap is about 85 away and is taken; 70 across and 60
   * down is about 92 and is not. Before the trap is ready nothing happens, which is why
   * changeJiazi asks again at its end.
   */
  checkMiInJiaZi(): void {
    const isThere = distance(this.placeOf('Mi'), this.placeOf(trap)) < near;
    if (this.isShowJiaZi && isThere) void this.changeMiToJia();
  }

  /**
   * Closes canMove and leaves it closed up to the win. This turns away a second call, and
   * mouseGo.takes ignores whatever the mouse runs into from here on.
   */
  async changeMiToJia(): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.isBaited = true;
    this.sound('miToJia');
    // The board's rice is a direct child of the level, so the place of the trap's own rice can be
    // used as its target unchanged. There the two are swapped.
    await this.move('Mi', 0.5, { ...this.placeOf(`${trap}/Mi`), scale: 0.3 });
    this.hide('Mi');
    this.show(`${trap}/Mi`);
    await this.wait(0.2);
    this.sound('xfgll');
    // The mouse has walked on for the 0.7 s before this. Its leg has to stop before comeToJia
    // moves it, or two movements would pull at the same node.
    this.mouse.stopTween();
    this.loop('Shu', 'Shu_Stand');
    void this.play(trap, 'Jia_Dou');
    await this.wait(1);
    await this.mouse.comeToJia(this.placeOf(trap));
    await this.JiaLaoShu();
  }

  async JiaLaoShu(): Promise<void> {
    this.sound('shuJia');
    await this.wait(0.4);
    this.sound('snap');
    void this.play(trap, 'Jia_Jia');
    // It turns to run, and its tail stays between the jaws.
    const { x } = this.placeOf(trap);
    // comeToJia leaves the mouse 50 beside the trap. Standing at x - 50 it gets side -1, looks
    // towards x - 500 and is pulled to x - 92, away from the jaws on the side it came from.
    const side = this.child('Shu').x < x ? -1 : 1;
    // The mouse is on layer 2 in the scene, so this lifts 套 and the trap in it over the tail.
    this.child('Tao').zIndex = 3;
    this.mouse.looksTo(x + side * 500);
    void this.move('Shu', 0.15, { x: x + side * 92 });
    this.loop('Shu', 'Shu_Jia');
    this.hide(`${trap}/Mi`);
    this.sound('caught');
    await this.wait(1);
    this.sound('win');
    this.loop('Mao', 'Mao_Xiao');
    this.Win(2);
  }

  // ---- rice and poison

  checkCanMiChange(): void {
    if (distance(this.placeOf('Mi'), this.placeOf('Yao')) < near) void this.changeMi();
  }

  /**
   * The flag is raised before the first wait, so a second meeting of rice and 药 during the pouring
   * changes nothing. The purple colour fades in after the lock is over.
   */
  private async changeMi(): Promise<void> {
    if (!this.canMove || this.isMiPoision) return;
    this.isMiPoision = true;
    await this.locked(async () => {
      const { x, y } = this.child('Mi').position;
      await this.move('Yao', 0.2, { x, y: y + 150 });
      this.hide('Yao');
      const bottle = this.child('Yao1');
      bottle.position = { x: x - 20, y: y + 80 };
      this.show(bottle);
      this.sound('setPoision');
      await this.play(bottle, 'Yao_Shui');
      this.hide(bottle);
    });
    this.show('Mi/poisoned');
    void this.move('Mi/poisoned', 0.3, { opacity: 255 });
    this.sound('purple');
  }

  /** Whether the mouse can run into what was put down there. */
  checkCanEnableCollider({ position }: Node): boolean {
    // The positions are compared as they stand, so the thing has to be a direct child of the level
    // like the mouse. Exactly 50 away still counts as under its nose.
    return distance(position, this.child('Shu').position) > underItsNose;
  }

  playXfg(): void {
    void this.react('Mi', { sound: 'xfgll2', rearm: 2 });
  }

  // ---- what the mouse thinks of it

  escapes(): void {
    // It smells the rice, and comes back.
    if (this.isBaited) return;
    this.canMove = false;
    this.sound('bye');
    this.Lose();
  }

  /**
   * The height is worked out before the run begins, from the slope of the current pipe, so the
   * mouse keeps to that pipe. On the second one, which drops 140 over 605, a run from x 0 to 575
   * ends about 133 lower.
   */
  private async runsOff(x: number): Promise<void> {
    this.mouse.looksTo(x);
    this.sound('shuRun');
    this.loop('Shu', 'Shu_Pao');
    await this.move('Shu', 1, { x, y: this.mouse.heightAt(x) });
    this.Lose();
  }

  /**
   * Takes 1 for right or -1 for left. With a visible width of 750 the result is 575 or -575, which
   * is 200 out of sight.
   */
  private edge(side: number): number {
    return side * (stage.visible.width / 2 + 200);
  }

  /**
   * The whole rice is replaced at the same spot by Mi1, whose strokes can vanish one after
   * another. Poisoned rice is handed to touchYao before anything is changed.
   */
  async touchMi(): Promise<void> {
    if (this.isMiPoision) return this.touchYao();
    this.canMove = false;
    const eaten = this.child('Mi1');
    eaten.position = this.child('Mi').position;
    this.show(eaten);
    this.hide('Mi');
    this.mouse.looksTo(eaten.x);
    for (const [sound, clip, seconds] of [
      ['eatMi0', 'Mi_Chi1', 1.5],
      ['eatMi1', 'Mi_Chi2', 1],
    ] as const) {
      this.sound(sound);
      void this.play('Shu', 'Shu_Chi');
      void this.play(eaten, clip);
      // The waits set the pace: 1.5 s and 1 s are longer than the clips Mi_Chi1 (1 s) and Mi_Chi2
      // (0.9 s), so a bite is finished before the next begins.
      await this.wait(seconds);
    }
    this.hide(eaten);
    this.loop('Shu', 'Shu_Stand');
    this.sound('eatMiOver');
    this.Lose();
  }

  async touchYao(): Promise<void> {
    this.canMove = false;
    this.sound('shuXiu');
    this.sound('smells');
    await this.play('Shu', 'Shu_Xiu');
    await this.wait(0.5);
    const isLeft = this.child('Yao').x < this.child('Shu').x;
    await this.runsOff(this.edge(isLeft ? 1 : -1));
  }

  async touchTao({ position }: Node): Promise<void> {
    this.canMove = false;
    const side = position.x > this.child('Shu').x ? 1 : -1;
    this.sound('shuZhuang');
    // Kept as a promise, because 套 has to fly off 0.3 s into the bump. The rest of the clip is
    // awaited further down, before the mouse starts to run.
    const bump = this.play('Shu', side > 0 ? 'Shu_Zhuang_R' : 'Shu_Zhuang_L');
    await this.wait(0.3);
    this.sound('taoFei');
    // A shift is relative, so the position of 套 is subtracted to land on the edge. From x -130 to
    // the left edge at -575 that is -445.
    void this.shift('Tao', 1, { x: this.edge(side) - position.x, y: 100, angle: 1800 });
    void this.move('Tao', 1, { scale: 0 });
    await bump;
    this.loop('Shu', 'Shu_Pao');
    this.sound('strong');
    await this.wait(1);
    await this.runsOff(this.edge(side));
  }
}
