// What is searched for in a picture that is dragged (`dragZhao.ts`).
import type { TouchEvent } from '../../stage/touch';
import { hasSlipped } from './rests';
import { Spot } from './Spot';

export class levelDaAn extends Spot {
  /** A finger that began on it never moves the picture. */
  override start(): void {
    super.start();
    this.node.on('touchmove', (event) => event.stopPropagation());
  }
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (hasSlipped(event) && !this.levelScript.table.drags?.slides) this.letGo();
  }
  override moveComponentEnd(): void {
    this.letGo();
  }
  override moveComponentGone(): void {
    this.letGo();
  }
}
