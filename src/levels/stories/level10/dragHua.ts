// The four characters that can be given to the dog.
import { distance, type Point } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import type { Gestures } from '../../baseScript/gestures';
import { aroundFlower, FlowerPiece, tapTravel, tower } from '../flowers/FlowerPiece';
import type { level10 } from './level10';

/** What the dog says to the second flower, and so on. */
const counts = ['two', 'three', 'four', 'bunch'];

/** From 0 to 1 and back between two moments. */
const swell = (time: number, from: number, to: number) =>
  time < from || time > to ? 0 : Math.sin((Math.PI * (time - from)) / (to - from));

export class dragHua extends FlowerPiece<level10> {
  addZhuNum = 0;
  protected override readonly wantsPork = true;
  /** Seconds since a finger was last on the screen; the first words come before the first dream. */
  private rested = -1.6;

  protected get rules(): Record<string, Gestures> {
    return {
      Hua: {
        ...this.grows,
        grab: () => {
          this.grows.grab?.();
          // A finger may have stopped it in the middle of a wiggle.
          this.node.angle = 0;
        },
        drop: { 1: () => this.refused(this.isBunch ? 'bunch' : 'hua') },
        answers: { Guo: this.isBunch ? 'bunch' : 'count', Zhu: 'pretty' },
      },
      Guo: {
        drop: { 1: () => this.refused('en') },
        contact: { 2: () => void this.level.showGuo() },
        tap: () => this.level.tapPot(),
        tapTravel,
        answers: { Zhu: 'noPork' },
      },
      Zhu: {
        drop: { 1: () => this.offerPig() },
        tap: () => this.level.tapPig(),
        tapTravel,
        hold: { seconds: 0.5, repeats: true, run: () => void this.addPig() },
        answers: { Guo: 'noPork' },
      },
      meat: {
        drop: { 1: () => this.eaten() },
        answers: { Guo: 'meat', Zhu: 'meat' },
        tap: () => this.level.sound('meat'),
        tapTravel,
      },
    };
  }

  override start(): void {
    super.start();
    // Each of the five can be held, and each of the four to come can be tapped.
    if (this.node.name === 'Hua') this.node.touchMargin = 90;
  }

  override addFlower(): void {
    super.addFlower();
    const count = this.addHuaNum;
    this.level.cheer(counts[count - 1] ?? (count % 2 ? 'press' : 'bunch'));
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.node.name === 'Hua') this.dream(dt);
  }

  /** Left alone, the flower shows what it could be: five of them, and these as one. */
  private dream(dt: number): void {
    const isLeftAlone = stage.touch.touches.length === 0 && this.takesTouch();
    this.rested = isLeftAlone ? this.rested + dt : 0;
    const { isBunch, rested, gestures } = this;
    if (isBunch && isLeftAlone) gestures.hold?.shows?.(0.8 * swell(rested % 1.8, 0.7, 1.8));
    const share = isBunch ? 0 : swell(rested % 3.4, 1.2, 3);
    for (const [i, [x, y]] of aroundFlower.entries()) {
      const bud = this.level.child(`buds/${i + 1}`);
      bud.position = { x: x * share, y: y * share };
      bud.opacity = i < this.addHuaNum ? 0 : 170 * share;
    }
  }

  /** Who carries an outer flower to the middle one kneads as well. */
  override moveComponentEnd(event: TouchEvent): void {
    const [from, to] = [this.startPos, event.location].map((point) => this.awayFromHome(point));
    super.moveComponentEnd(event);
    if (this.addZhuNum > 0) this.climbDown();
    if (this.node.name !== 'Hua' || !this.takesTouch()) return;
    if (this.isBunch && from > 70 && to < 60) this.merge();
    else if (!this.canAddHua && to < 230) this.level.explain(this.isBunch ? 'bunch' : 'count');
  }
  private awayFromHome(point: Point): number {
    return distance(this.node.parent?.fromWorld(point) ?? point, this.prePos ?? point);
  }

  private offerPig(): void {
    if (this.level.isBusy || !this.level.warnsFirst('alive')) this.feed(2);
    else this.goHome();
  }

  private async addPig(): Promise<void> {
    if (++this.addZhuNum > tower.length) return;
    const { node, level, addZhuNum } = this;
    level.sound('zhu');
    if (addZhuNum === 1 && !this.isInArea) level.sound('tower');
    const [y] = tower[addZhuNum - 1];
    await level.move(node, 0.2, { scaleX: 0.8, scaleY: 1.2 });
    if (this.addZhuNum >= addZhuNum) {
      void level.pop(node.child(`z${addZhuNum}`), { y });
      node.child('mouth').y = y + 30;
    }
    await level.move(node, 0.2, { scale: 1 });
  }

  /** The tower stands only as long as a finger holds it. */
  private climbDown(): void {
    this.addZhuNum = 0;
    this.node.child('mouth').y = 60;
    for (const i of tower.keys()) {
      const pig = this.node.child(`z${i + 1}`);
      tweens.giveWay(pig);
      void this.level.move(pig, 0.25, { y: 0, opacity: 0 }).then(() => this.level.hide(pig));
    }
  }

  private eaten(): void {
    if (this.level.isBusy) {
      this.goHome();
      return;
    }
    this.canMove = false;
    void this.level.move(this.node, 0.2, { opacity: 0 });
    void this.level.feedGou(1);
  }

  /** A flower or a pot comes back when the dog has turned away. */
  private refused(why: string): void {
    this.feed(3, why, () => {
      this.canMove = true;
    });
  }

  /** A busy dog takes nothing: the piece goes home and stays free. */
  private feed(kind: 2 | 3, why?: string, then = () => {}): void {
    this.goHome();
    if (this.level.isBusy) return;
    this.canMove = false;
    void this.level.feedGou(kind, why).then(then);
  }
}
