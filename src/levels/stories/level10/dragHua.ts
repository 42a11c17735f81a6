// The four characters that can be given to the dog.
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { FlowerPiece, tapTravel, tower } from '../flowers/FlowerPiece';
import type { level10 } from './level10';

export class dragHua extends FlowerPiece<level10> {
  addZhuNum = 0;

  protected readonly rules: Record<string, Gestures> = {
    Hua: {
      ...this.grows,
      drop: { 1: () => this.refused(this.isBunch ? 'bunch' : 'hua') },
      answers: { fire: 'noSoup', Guo: 'noSoup', Zhu: 'pretty' },
    },
    Guo: {
      drop: { 1: () => this.refused('en') },
      contact: { 2: () => void this.level.showGuo() },
      tap: () => this.level.tapPot(),
      tapTravel,
      answers: { Zhu: 'noPork' },
    },
    Zhu: {
      drop: { 1: () => this.feed(2) },
      contact: { 1: () => this.level.isBusy || this.level.sound('alive') },
      tap: () => this.level.sound('zhu'),
      tapTravel,
      hold: { seconds: 0.5, repeats: true, steady: true, run: () => this.addPig() },
      answers: { fire: 'noPork', Guo: 'noPork' },
    },
    meat: {
      drop: { 1: () => this.eaten() },
      answers: { fire: 'raw', Guo: 'raw' },
      tap: () => this.level.sound('raw'),
      tapTravel,
    },
  };

  protected isFull(): void {
    // Each of the five can be held.
    this.node.touchMargin = 90;
    if (!this.level.isBusy) this.level.sound('bunch');
  }

  /** Who carries an outer flower to the middle one kneads as well. */
  override moveComponentEnd(event: TouchEvent): void {
    const [from, to] = [this.startPos, event.location].map((point) => this.awayFromHome(point));
    super.moveComponentEnd(event);
    if (this.node.name === 'Hua' && this.takesTouch() && from > 70 && to < 60) this.merge();
  }
  private awayFromHome(point: Point): number {
    return distance(this.node.parent?.fromWorld(point) ?? point, this.prePos ?? point);
  }

  private async addPig(): Promise<void> {
    if (++this.addZhuNum > tower.length) return;
    const { node, level, addZhuNum } = this;
    level.sound('zhu');
    if (addZhuNum === 1 && !this.isInArea) level.sound('tower');
    const [y] = tower[addZhuNum - 1];
    await level.move(node, 0.2, { scaleX: 0.8, scaleY: 1.2 });
    void level.pop(node.child(`z${addZhuNum}`), { y });
    node.child('mouth').y = y + 30;
    await level.move(node, 0.2, { scaleX: 0.9, scaleY: 0.9 });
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
