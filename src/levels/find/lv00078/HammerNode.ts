/*
 * Swings this level's hammer before the common `Hammer` strikes, and names the clip and the nodes
 * that the blow concerns.
 */
import { tween } from '../../../stage/tween';
import { Hammer } from '../Hammer';
import type { levelFindSpriteBase } from '../levelFindSpriteBase';

export class HammerNode extends Hammer {
  /**
   * 'sz' is both a sound and the node of the broken tile; `blow` and `treasure` are node names in
   * the scene as well.
   */
  protected readonly clip = 'sz';
  protected readonly blow = 'suizhuan';
  protected readonly hole = 'sz';
  protected readonly treasure = 'jinzhuan';

  protected override async strike(level: levelFindSpriteBase): Promise<void> {
    // Back in 0.2 s, down in 0.1 s, at rest for 0.2 s: the strike itself comes after half a
    // second.
    await tween(this.node).to(0.2, { angle: 50 }).to(0.1, { angle: -30 }).wait(0.2).play();
    await super.strike(level);
  }
}
