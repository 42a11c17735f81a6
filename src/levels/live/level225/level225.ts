// Worries fly at the player from all sides of a park.
import { clamp, type Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import type { Enemy } from '../Dodge';
import { DodgeLevel } from '../DodgeLevel';
import { EnemyMove, rules, worries } from './flight';

/** A finger that goes farther takes the stick along, so that turning back is always as near. */
const reach = 90;
/** Less than this is a finger that rests. */
const rest = 16;
/** A worry that has missed ends in sight now and then: it dwindles on its last way. */
const shrinking = 130;
/** So far outside the screen a worry is announced at its edge. */
const announced = 420;
/** Where signs stand: between the clock and the buttons, a little inside. */
const bars = { top: 350, bottom: 560, side: 46 };

export class level225 extends DodgeLevel {
  /** The park with all in it: it moves under the screen, so that clock and pages stay. */
  field!: Node;
  beijing!: Node;
  stick!: Node;
  protected readonly rules = rules;
  private startTouchPos: Point = { x: 0, y: 0 };

  // ---- the stick

  /** It shows how it is used until somebody does. */
  override start(): void {
    super.start();
    const swing = tween(this.stick.child('knob')).wait(0.5);
    for (const x of [60, 0, -60, 0]) swing.to(0.6, { x }, 'sineInOut');
    swing.repeat().start();
  }
  protected override takes({ location }: TouchEvent): void {
    tweens.stop(this.stick.child('knob'));
    this.startTouchPos = location;
    this.stick.opacity = 255;
    this.showStick({ x: 0, y: 0 });
  }
  protected steers({ location }: TouchEvent): void {
    const { startTouchPos: start } = this;
    const [x, y] = [location.x - start.x, location.y - start.y];
    const way = Math.hypot(x, y);
    if (way < rest) {
      this.game.heading = null;
      this.showStick({ x, y });
      return;
    }
    const heading = { x: x / way, y: y / way };
    const held = Math.min(way, reach);
    this.startTouchPos = { x: location.x - heading.x * held, y: location.y - heading.y * held };
    this.game.heading = heading;
    this.showStick({ x: heading.x * held, y: heading.y * held });
  }
  protected override letsGo(): void {
    this.game.heading = null;
    if (this.game.state !== 'waits') this.stick.opacity = 0;
  }
  private showStick(knob: Point): void {
    Object.assign(this.stick, this.node.fromWorld(this.startTouchPos));
    Object.assign(this.stick.child('knob'), knob);
  }

  // ---- the camera

  override update(dt: number): void {
    super.update(dt);
    const { field, beijing, game } = this;
    const { width, height } = stage.visible;
    const follow = (place: number, room: number) => -Math.max(-room / 2, Math.min(room / 2, place));
    field.x = follow(game.player.x, beijing.width - width);
    field.y = follow(game.player.y, beijing.height - height);
  }

  // ---- the worries

  protected dress(node: Node, enemy: Enemy): void {
    const look = node.child('worry').get(Sprite);
    if (look) look.picture = `worry-${enemy.tag}`;
    if (enemy instanceof EnemyMove) node.child('wind').angle = enemy.angle;
  }
  protected pose(node: Node, enemy: Enemy): void {
    node.child('worry').angle = 8 * Math.sin((enemy.x + enemy.y) / 40);
    if (!(enemy instanceof EnemyMove)) return;
    node.scale = Math.min(1, Math.max(0, enemy.left / shrinking));
    this.announce(node.child('sign'), enemy);
  }
  /** An arrow at the edge of the screen tells who is about to fly in. */
  private announce(sign: Node, enemy: EnemyMove): void {
    const { field, game } = this;
    const { width, height } = stage.visible;
    const [x, y] = [enemy.x + field.x, enemy.y + field.y];
    const outside = Math.max(Math.abs(x) - width / 2, Math.abs(y) - height / 2);
    sign.active = outside > 0 && outside < announced && enemy.comesTo(game.player);
    if (!sign.active) return;
    const side = width / 2 - bars.side;
    sign.x = clamp(x, -side, side) - x;
    sign.y = clamp(y, -Math.min(bars.bottom, height / 2), bars.top) - y;
    sign.angle = enemy.angle;
    sign.scale = 1.2 - (0.5 * outside) / announced;
  }

  protected async getThrough(enemies: Node[]): Promise<void> {
    this.sound('mainSound/zaojuwin');
    this.clip('Huan');
    for (const node of enemies) {
      const worry = node.child('worry');
      const look = worry.get(Sprite);
      for (const name of ['wind', 'sign']) node.child(name).active = false;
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
    this.directLose(`“${worries[tag]}”算什么？拍拍灰，再来！`);
  }
}
