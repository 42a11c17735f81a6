// Worries fly at the player from all sides of a park.
import { clamp, type Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import type { Enemy } from '../Dodge';
import { DodgeLevel } from '../DodgeLevel';
import { enemyMove_225, rules, worries } from './flight';

/** How far the knob follows the finger. */
const reach = 90;
/** A worry that has missed ends in sight now and then: it dwindles on its last way. */
const shrinking = 130;
/** Of the park, out of sight at every edge: rounded to whole pixels, it could end beside that of the screen. */
const rim = 4;

export class level225 extends DodgeLevel {
  /** The park with all in it: it moves under the screen, so that clock and pages stay. */
  field!: Node;
  beijing!: Node;
  stick!: Node;
  protected readonly rules = rules;
  private startTouchPos: Point = { x: 0, y: 0 };

  // ---- the stick

  protected override takes({ location }: TouchEvent): void {
    const { stick } = this;
    this.startTouchPos = location;
    Object.assign(stick, this.node.fromWorld(location));
    Object.assign(stick.child('knob'), { x: 0, y: 0 });
    this.show(stick);
  }
  protected steers({ location }: TouchEvent): void {
    const { startTouchPos: start } = this;
    const [x, y] = [location.x - start.x, location.y - start.y];
    const way = Math.hypot(x, y) || 1;
    this.game.heading = { x: x / way, y: y / way };
    this.clip(x < 0 ? 'Zuo' : 'You');
    const share = Math.min(1, reach / way);
    Object.assign(this.stick.child('knob'), { x: x * share, y: y * share });
  }
  protected override letsGo(): void {
    super.letsGo();
    this.game.heading = null;
    this.hide(this.stick);
  }

  // ---- the camera

  override update(dt: number): void {
    super.update(dt);
    const { field, beijing, game } = this;
    const { width, height } = stage.visible;
    const follow = (place: number, room: number) => -clamp(place, rim - room / 2, room / 2 - rim);
    field.x = follow(game.player.x, beijing.width - width);
    field.y = follow(game.player.y, beijing.height - height);
  }

  // ---- the worries

  protected dress(node: Node, enemy: Enemy): void {
    const look = node.child('worry').get(Sprite);
    if (look) look.picture = `worry-${enemy.tag}`;
    if (enemy instanceof enemyMove_225) node.child('wind').angle = enemy.angle;
  }
  protected pose(node: Node, enemy: Enemy): void {
    node.child('worry').angle = 8 * Math.sin((enemy.x + enemy.y) / 40);
    if (enemy instanceof enemyMove_225) {
      node.scale = Math.min(1, Math.max(0, enemy.left / shrinking));
    }
  }

  protected async getThrough(enemies: Node[]): Promise<void> {
    this.sound('mainSound/zaojuwin');
    for (const node of enemies) {
      const worry = node.child('worry');
      const look = worry.get(Sprite);
      node.child('wind').active = false;
      tween(worry)
        .to(0.2, { scale: 0 })
        .call(() => {
          if (look) look.picture = 'cherry-blossom';
        })
        .to(0.35, { scale: 1 }, 'backOut')
        .start();
    }
    this.sound('safe');
    this.Win(2);
  }

  protected override boasts(_enemy: Enemy, node: Node): void {
    node.zIndex = 1;
    node.child('wind').active = false;
    tween(node).to(0.25, { scale: 1.5 }, 'backOut').start();
    this.sound('laughs');
  }
  protected getLose({ tag }: Enemy): void {
    this.directLose(`你被${worries[tag]}冲烂了`);
  }
}
