// The cat has a day off. 套 holds a 大, and a 大 whose stroke is bent up is a trap (夹).
import { loosen } from '../../../kit/pieces';
import { wiggle } from '../../../kit/wiggle';
import { distance, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import type { ScenePiece } from '../../baseScript/ScenePiece';
import { ChaseLevel } from '../chase/ChaseLevel';
import type { mouseGo } from './mouseGo';

/** Rice is as near as this when it meets the poison. */
const near = 90;
/** What lies nearer would be hidden under the trap. */
const under = 170;
/** So often the mouse goes down its pipes. */
const rounds = 3;
const trap = 'Tao/Tao_Da';

export class level29 extends ChaseLevel {
  protected readonly chaser = 'Shu';
  /** The trap is ready. */
  isShowJiaZi = false;
  isMiPoision = false;
  private isOut = false;
  private round = 1;
  /** What it has laughed about. */
  private readonly tried = new Set<string>();

  private get mouse(): mouseGo {
    return this.chase as mouseGo;
  }

  protected override async opens(): Promise<void> {
    if (!this.canMove) return;
    if (this.isOut) return this.sound(this.next);
    this.sound('dayOff');
    await this.wait(2);
    if (this.canMove && !this.isOut) this.sound('pull');
  }

  /** What has to be done next, as the cat says it. */
  get next(): string {
    if (this.isShowJiaZi) return 'bait';
    return this.isOut ? 'bend' : 'pull';
  }

  clickMao(): void {
    if (!this.canMove) return;
    void this.react('Mao', { clip: 'Mao_Kan', idle: 'Mao_Shui' });
    this.sound(this.next);
  }

  /** A place in the space of the level, whatever holds the thing. */
  private placeOf(name: string): Point {
    return this.node.fromWorld(this.child(name).worldPosition);
  }

  // ---- the trap

  async changeDa(): Promise<void> {
    await this.locked(async () => {
      this.isOut = true;
      this.piece('Tao').canMove = false;
      this.sound('moveDa');
      const { x, y } = this.placeOf('Tao/DaZi');
      // Below, the cat speaks on the right.
      const right = y < -30 ? -70 : 230;
      const inside = { x: Math.max(-230, Math.min(right, x)), y: Math.max(-170, Math.min(300, y)) };
      this.child(trap).position = this.child('Tao').fromWorld(this.node.toWorld(inside));
      for (const name of ['Mi', 'Yao']) {
        if (distance(this.placeOf(name), inside) < under) this.piece(name).goHome();
      }
      this.hide('Tao/DaZi');
      this.show(trap);
      await this.play(trap, 'Da_Bian');
      const stroke = this.child(`${trap}/JiaShang`);
      this.show(stroke);
      loosen(stroke);
      wiggle(stroke, 9);
      this.loop(trap, 'Tao_Stand');
      this.piece(trap).settle();
    });
    this.sound('bend');
  }

  async changeJiazi(): Promise<void> {
    await this.locked(async () => {
      this.sound('changeJia');
      void this.shift(`${trap}/JiaShang`, 0.2, { y: 60, opacity: -255 });
      await this.play(trap, 'Da_Jia');
      this.hide(`${trap}/JiaShang`);
      this.loop(trap, 'Jia_Stand');
      this.isShowJiaZi = true;
    });
    this.sound('bait');
  }

  /** On a 大 that is no trap yet it would only hide the stroke that has to be bent. */
  baits(rice: ScenePiece): void {
    if (this.isShowJiaZi) {
      void this.changeMiToJia();
      return;
    }
    rice.goHome();
    this.sound('bend');
  }

  async changeMiToJia(): Promise<void> {
    this.canMove = false;
    this.mouse.stopTween();
    this.sound('miToJia');
    await this.move('Mi', 0.5, { ...this.placeOf(`${trap}/Mi`), scale: 0.4 });
    this.hide('Mi');
    this.show(`${trap}/Mi`);
    void this.play(trap, 'Jia_Dou');
    await this.wait(1);
    await this.comeToJia();
    await this.JiaLaoShu();
  }

  private async comeToJia(): Promise<void> {
    const { x, y } = this.placeOf(trap);
    const side = this.child('Shu').x < x ? -50 : 50;
    this.mouse.looksTo(x);
    this.loop('Shu', 'Shu_Pao');
    // Its words hang above the trap.
    this.child('Shu/mouth').height = 250;
    await this.move('Shu', 0.5, { x: x + side, y: y - 70 });
    this.sound('shuToJia');
    this.loop('Shu', 'Shu_Stand');
    await this.wait(0.5);
  }

  async JiaLaoShu(): Promise<void> {
    this.sound('shuJia');
    void this.play(trap, 'Jia_Jia');
    // It turns to run, and its tail stays between the jaws.
    const { x } = this.placeOf(trap);
    const side = this.child('Shu').x < x ? -1 : 1;
    this.child('Tao').zIndex = 3;
    this.mouse.looksTo(x + side * 500);
    await this.move('Shu', 0.15, { x: x + side * 92 });
    this.loop('Shu', 'Shu_Jia');
    this.hide(`${trap}/Mi`);
    this.sound('caught');
    await this.wait(1);
    this.sound('win');
    this.loop('Mao', 'Mao_Xiao');
    this.Win(3);
  }

  // ---- rice and poison

  async checkCanMiChange(): Promise<void> {
    if (this.isMiPoision || distance(this.placeOf('Mi'), this.placeOf('Yao')) >= near) return;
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
    this.child('Mi').colour = '#b98ae0';
    this.sound('purple');
  }

  playXfg(): void {
    void this.react('Mi', { sound: 'xfgll2', rearm: 2 });
  }

  // ---- what the mouse thinks of it

  escapes(): void {
    if (this.round++ < rounds) {
      this.sound('oneMore');
      void this.mouse.goesHome();
      return;
    }
    this.canMove = false;
    this.sound('bye');
    this.Lose();
  }

  /** Every idea is forgiven once. */
  private isNew(idea: string): boolean {
    const isNew = !this.tried.has(idea);
    this.tried.add(idea);
    return isNew;
  }

  /** It comes out of its hole again, and everything lies where it was. */
  private async startsAgain(hint: string): Promise<void> {
    for (const name of ['Mi', 'Yao']) if (this.child(name).active) this.piece(name).goHome();
    await this.mouse.goesHome();
    this.canMove = true;
    this.sound(hint);
  }

  private async runsOff(x: number, why: string): Promise<void> {
    this.mouse.looksTo(x);
    this.sound('shuRun');
    this.loop('Shu', 'Shu_Pao');
    await this.move('Shu', 1, { x });
    this.Lose(2, why);
  }

  private edge(side: number): number {
    return side * (stage.visible.width / 2 + 200);
  }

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
      await this.wait(seconds);
    }
    this.hide(eaten);
    this.loop('Shu', 'Shu_Stand');
    this.sound('eatMiOver');
    if (this.isNew('rice')) await this.servesAgain();
    else this.Lose(2.5, '白请老鼠吃夜宵！米要放在夹子上！');
  }

  /** After the first free meal there is more rice, and the mouse comes out once more. */
  private async servesAgain(): Promise<void> {
    await this.wait(1.8);
    const rice = this.child('Mi');
    Object.assign(rice, this.piece(rice).prePos, { scale: 0.2 });
    this.show(rice);
    void this.move(rice, 0.3, { scale: 1 }, 'backOut');
    await this.startsAgain(this.next);
  }

  async touchYao(): Promise<void> {
    this.canMove = false;
    this.sound('shuXiu');
    this.sound('smells');
    await this.play('Shu', 'Shu_Xiu');
    await this.wait(0.5);
    if (this.isNew('medicine')) return this.startsAgain('stinks');
    const isLeft = this.child('Yao').x < this.child('Shu').x;
    await this.runsOff(this.edge(isLeft ? 1 : -1), '药味太冲，老鼠一闻就跑！它爱吃米！');
  }

  async touchTao({ position }: Node): Promise<void> {
    this.canMove = false;
    const side = position.x > this.child('Shu').x ? 1 : -1;
    this.sound('shuZhuang');
    const bump = this.play('Shu', side > 0 ? 'Shu_Zhuang_R' : 'Shu_Zhuang_L');
    await this.wait(0.3);
    this.sound('taoFei');
    if (this.isNew('snare')) {
      const home = this.piece('Tao').prePos ?? position;
      void this.move('Tao', 0.8, { x: home.x, y: home.y, angle: 720 }, 'quadOut');
      await bump;
      this.child('Tao').angle = 0;
      this.sound('strong');
      await this.wait(1);
      return this.startsAgain('pull');
    }
    void this.shift('Tao', 1, { x: this.edge(side) - position.x, y: 100, angle: 1800 });
    void this.move('Tao', 1, { scale: 0 });
    await bump;
    this.sound('strong');
    await this.wait(1);
    await this.runsOff(this.edge(side), '套不住它！把套里的大拽出来！');
  }
}
