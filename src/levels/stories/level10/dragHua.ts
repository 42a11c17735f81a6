// The four characters that can be given to the dog.
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { most } from '../flowers/FlowerLevel';
import { FlowerPiece, tower } from '../flowers/FlowerPiece';
import type { level10 } from './level10';

export class dragHua extends FlowerPiece<level10> {
  addZhuNum = 0;

  protected readonly rules: Record<string, Gestures> = {
    Hua: { ...this.grows, drop: { 1: () => void this.refused() }, answers: { Zhu: 'pretty' } },
    Guo: {
      drop: { 1: () => void this.refused(), 2: () => this.goHome() },
      contact: { 2: () => void this.level.showGuo() },
      answers: { Zhu: 'noPork' },
    },
    Zhu: {
      drop: { 1: () => this.offerPig() },
      hold: { seconds: 0.5, repeats: true, steady: true, run: () => void this.addPig() },
      answers: { Guo: 'noPork' },
    },
    meat: { drop: { 1: () => this.eaten() } },
  };

  /** Who carries an outer flower to the middle one kneads as well. */
  override moveComponentEnd(event: TouchEvent): void {
    const [from, to] = [this.startPos, event.location].map((point) => this.awayFromHome(point));
    super.moveComponentEnd(event);
    if (this.node.name === 'Hua' && this.takesTouch() && from > 70 && to < 60) this.merge();
  }
  private awayFromHome(point: Point): number {
    return distance(this.node.parent?.fromWorld(point) ?? point, this.prePos ?? point);
  }

  /** Holding the pig brings others, which climb on its back. */
  private async addPig(): Promise<void> {
    if (++this.addZhuNum > most) return;
    const { node, level, addZhuNum } = this;
    const pig = node.child(`z${addZhuNum}`);
    const [y] = tower[addZhuNum - 1];
    level.sound('zhu');
    level.show(pig);
    await level.move(node, 0.2, { scaleX: 0.8, scaleY: 1.2 });
    void level.move(pig, 0.2, { y, opacity: 255 });
    await level.move(node, 0.2, { scale: 0.9 });
  }

  private eaten(): void {
    this.canMove = false;
    void this.level.move(this.node, 0.2, { opacity: 0 });
    void this.level.feedGou(1);
  }

  private offerPig(): void {
    this.canMove = false;
    this.goHome();
    void this.level.feedGou(2);
  }

  /** A flower or a pot comes back when the dog has turned away. */
  private async refused(): Promise<void> {
    this.canMove = false;
    this.goHome();
    await this.level.feedGou(3);
    this.canMove = true;
  }
}
