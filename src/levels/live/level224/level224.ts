// Homework is after the player.
import { Speaks } from '../../../kit/captions';
import type { Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import type { Enemy } from '../Dodge';
import { DodgeLevel } from '../DodgeLevel';
import { enemyMove_224, growing, rules } from './chase';

/** The player goes farther than the finger, so that the hand covers less. */
const gain = 1.25;

/**
 * Touches go to the game as steps of the finger; dress and pose turn each enemy's state back into
 * looks, and the remaining methods play the endings.
 */
export class level224 extends DodgeLevel {
  protected readonly rules = rules;
  private startTouchPos: Point = { x: 0, y: 0 };

  protected override takes({ location }: TouchEvent): void {
    this.startTouchPos = location;
  }
  protected steers({ location }: TouchEvent): void {
    const { x, y } = this.startTouchPos;
    // Counts from the last event, not from the first touch: 40 to the right moves the player by
    // 50.
    this.game.drag((location.x - x) * gain, (location.y - y) * gain);
    // A finger that goes straight up or down keeps the clip as it was.
    if (location.x !== x) this.clip(location.x < x ? 'Zuo' : 'You');
    // Without this the way already gone would be added again at each event.
    this.startTouchPos = location;
  }

  protected dress(node: Node, enemy: Enemy): void {
    const look = node.child('sheet').get(Sprite);
    if (look) look.picture = `homework-${enemy.tag}`;
  }
  protected pose(node: Node, enemy: Enemy): void {
    if (!(enemy instanceof enemyMove_224)) return;
    const { age, moveSpeed } = enemy;
    // Reaches full size just when the enemy starts to walk; at 0.35 seconds it is half as large.
    node.scale = Math.min(1, age / growing);
    // Whoever is lower stands in front.
    node.zIndex = -Math.round(node.y / 8);
    // Quicker homework waddles faster: 7.75 radians a second at speed 30, 14 at speed 80.
    const step = age * (4 + moveSpeed / 8);
    node.child('sheet').angle = 7 * Math.sin(step);
    // Highest when the sheet is upright, so it hops twice in each full swing.
    node.child('sheet').y = 5 * Math.abs(Math.cos(step));
  }

  protected async getThrough(enemies: Node[]): Promise<void> {
    this.sound('bell');
    for (const [i, node] of enemies.entries()) {
      tween(node.child('sheet'))
        .to(0.3, { angle: i % 2 ? 90 : -90, y: -14 }, 'quadIn')
        .start();
    }
    // Lets the sheets finish their fall of 0.3 seconds before the cheering.
    await this.wait(1);
    this.sound('mainSound/zaojuwin');
    this.clip('Huan');
    this.sound('safe');
    this.Win(2);
  }

  protected override boasts({ tag }: Enemy, node: Node): void {
    // Above what pose gives out, which stays below 100 in the play area.
    node.zIndex = 999;
    node.add(Speaks, { voice: 'demon' });
    tween(node).to(0.25, { scale: 2 }, 'backOut').start();
    this.sound(`wants${tag}`);
  }
  protected getLose(): void {
    this.directLose();
  }
}
