import { fit } from '../../../kit/pieces';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level19 } from './level19';

/** The man, the cabinet, its drawer and the coin out of it. */
export class dragGui extends ScenePiece<level19> {
  protected readonly rules: Record<string, Gestures> = {
    Ren: {
      stays: true,
      grab: () => this.level.clickRen(),
      answers: { Gui: 'small', gate: 'noWay' },
    },
    Gui: { stays: true, grab: () => this.level.clickGuiZi() },
    guiMen: {
      fixed: true,
      swipe: { to: 'any', over: 50, run: () => void this.pull() },
      tap: () => this.level.clickGuiZi(),
    },
    Qian: {
      stays: true,
      // He reaches for what lies beside him.
      drop: { 0: () => void this.level.move(this.node, 0.2, this.level.child('Mogui').position) },
      answers: { Ren: 'notMe' },
    },
  };

  override moveComponent(event: TouchEvent): void {
    const { node } = this;
    const { x, y } = node;
    super.moveComponent(event);
    // The drawer is carried along in its place.
    if (node.name === 'Gui') fit(node);
    // He runs along the ground, and not off the screen.
    if (node.name !== 'Ren') return;
    node.position = { x: node.x < stage.visible.width / 2 - 50 ? node.x : x, y };
  }

  private async pull(): Promise<void> {
    this.canMove = false;
    await this.level.showQian();
    this.canMove = true;
  }
}
