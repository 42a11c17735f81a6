import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { type FlowerLevel, most } from './FlowerLevel';

/** Where the other four flowers are: as on a die. */
export const aroundFlower = [
  [-92, 92],
  [92, 92],
  [-92, -92],
  [92, -92],
];
/** Pigs stand on each other's backs, and pots on pots: how high, and how wide. */
export const tower = [
  [111, 102],
  [202, 92],
  [275, 68],
  [334, 58],
];
export const tapTravel = 30;

/** 花, which grows another flower with every tap; a long press kneads five of them to pork. */
export abstract class FlowerPiece<L extends FlowerLevel> extends ScenePiece<L> {
  /** The finger has not travelled: it may still be a tap. */
  canAddHua = true;
  addHuaNum = 0;

  protected readonly grows: Gestures = {
    grab: () => {
      this.canAddHua = true;
    },
    tap: () => this.canAddHua && void this.addFlower(),
    tapTravel,
    hold: { seconds: 1, run: () => this.merge() },
  };

  protected async addFlower(): Promise<void> {
    if (++this.addHuaNum > most) return;
    this.level.sound('flower');
    await this.level.pop(this.node.child(`h${this.addHuaNum}`));
  }

  /** There are five flowers. */
  get isBunch(): boolean {
    return this.addHuaNum >= most;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (distance(event.location, this.startPos) > tapTravel) this.canAddHua = false;
  }

  protected merge(): void {
    if (!this.isBunch) return;
    this.canMove = false;
    this.level.sound('compose');
    void this.level.changeRou();
  }
}
