/*
 * Swings the hammer, takes it away and plays the breaking of the tile.
 */
import { tween } from '../../stage/tween';
import { Hammer } from '../find/Hammer';
import { levelFindSpriteBase } from '../find/levelFindSpriteBase';

export class HammerNode extends Hammer {
  override async openFloor(): Promise<void> {
    const level = this.node.getAbove(levelFindSpriteBase);
    const room = this.node.parent;
    if (!level || !room) return;
    await tween(this.node).to(0.2, { angle: 50 }).to(0.1, { angle: -30 }).wait(0.2).play();
    this.node.active = false;
    level.say('sz');
    level.show(room.child('suizhuan'), room.child('sz'));
    // Awaited, so that jinzhuan appears only when suizhuan has finished playing and is hidden.
    await level.play(room.child('suizhuan'), 'animation');
    level.hide(room.child('suizhuan'));
    level.show(room.child('jinzhuan'));
  }
}
