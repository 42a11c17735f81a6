// What a level among enemies shows of its rules, and what a finger tells them.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';
import { StoryLevel } from '../baseScript/StoryLevel';
import { Dodge, type DodgeRules, type Enemy } from './Dodge';

/**
 * Each frame `update` runs the rules, copies their state to the nodes and looks for an end.
 * Subclasses supply the rules, the steering, the looks of enemies and both endings.
 */
export abstract class DodgeLevel extends StoryLevel {
  /** Feels the finger, wherever it is. */
  selectNodes!: Node;
  playNode!: Node;
  /** The model of all enemies. */
  enemyNode!: Node;
  timeLabel!: Label;
  /** Nothing moves and no finger counts: it is over. */
  isPlaySound = false;
  game!: Dodge;
  /**
   * `onLoad` hands these to the game, so a subclass must have them ready by then.
   */
  protected abstract readonly rules: DodgeRules;
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  /**
   * Keyed by the enemy object itself, so the rules must keep the same object for as long as an
   * enemy lives.
   */
  private readonly shown = new Map<Enemy, Node>();
  private finger!: OneFinger;

  override onLoad(): void {
    super.onLoad();
    // The finger's callbacks below use the game, so it has to exist first.
    this.game = new Dodge(this.rules, () => stage.random());
    this.selectNodes.on('touchstart', (event) => event.stopPropagation());
    // Who has got through goes on cheering when the finger is lifted.
    const letsGo = () => this.isPlaySound || this.letsGo();
    this.finger = this.selectNodes.add(OneFinger, {
      accepts: () => !this.isPlaySound,
      begins: (event) => {
        // The clock of the rules stands still until this first touch; later touches change nothing
        // here.
        this.game.begin();
        this.takes(event);
      },
      moves: (event) => this.isPlaySound || this.steers(event),
      ends: letsGo,
      givesWay: letsGo,
    });
  }

  protected override opens(): void {
    // Whoever has already touched the screen no longer hears the opening.
    if (this.game.state === 'waits') this.sound('opens');
  }

  // ---- the finger

  protected takes(_event: TouchEvent): void {}
  /**
   * The rules take movement in two ways: `game.drag` adds up a pull until the next step,
   * `game.heading` makes the player run by himself.
   */
  protected abstract steers(event: TouchEvent): void;
  protected letsGo(): void {
    this.clip('Stand');
  }

  override pauseGame(): void {
    super.pauseGame();
    this.finger.letGo();
    this.letsGo();
  }

  // ---- the picture

  override update(dt: number): void {
    super.update(dt);
    if (this.isPlaySound) return;
    const { game, playNode } = this;
    // Kept from before the step, so that the label and the countdown sound react only when the
    // rounded second changes.
    const { time } = game;
    game.update(dt);
    Object.assign(playNode, game.player);
    // Must come before the check for an end: an enemy can appear and hit within one update, and
    // `blowUp` needs its node. The rules leave the catcher in `enemies`, so it is found here.
    this.showEnemies();
    if (game.time !== time) this.showTime(game.time);
    if (game.state === 'caught' && game.caughtBy) {
      // Set before the ending starts, or the next frame would start it again.
      this.isPlaySound = true;
      this.letsGo();
      void this.blowUp(game.caughtBy, this.shown.get(game.caughtBy) as Node);
    } else if (game.state === 'safe') {
      this.isPlaySound = true;
      this.letsGo();
      void this.getThrough([...this.shown.values()]);
    }
  }

  private showTime(time: number): void {
    this.timeLabel.text = `${time}`;
    // Sounds at 5, 4, 3, 2 and 1, but not at 0, when the level is won.
    if (time > 0 && time <= 5) this.sound('mainSound/daojishi');
  }

  protected clip(name: string): void {
    // Asking for the clip that already plays must not start it afresh.
    if (this.actor(this.wo).animation !== name) this.loop(this.wo, name);
  }
  protected get wo(): Node {
    return this.playNode.child('wo');
  }

  private showEnemies(): void {
    const { shown, game, enemyNode } = this;
    for (const enemy of game.enemies) {
      let node = shown.get(enemy);
      if (!node) {
        node = enemyNode.clone();
        shown.set(enemy, node);
        // Dressed before it is switched on, so the bare model is not seen.
        this.dress(node, enemy);
        node.active = true;
        enemyNode.parent?.addChild(node);
      }
      node.x = enemy.x;
      node.y = enemy.y;
      this.pose(node, enemy);
    }
    // By now each enemy of the game has a node, so a different size can only mean that some have
    // gone: 5 nodes for 4 enemies leave one to remove.
    if (shown.size === game.enemies.length) return;
    const left = new Set(game.enemies);
    for (const [enemy, node] of shown) {
      if (left.has(enemy)) continue;
      // A Map allows deleting the current entry while it is being walked through.
      shown.delete(enemy);
      node.destroy();
    }
  }
  /** Gives a new enemy its looks. */
  protected abstract dress(node: Node, enemy: Enemy): void;
  /** How it moves, beside going along. */
  protected abstract pose(node: Node, enemy: Enemy): void;

  // ---- the end

  protected abstract getThrough(enemies: Node[]): Promise<void>;
  protected abstract getLose(enemy: Enemy): void;
  /** What whoever caught the player has to say. */
  protected boasts(_enemy: Enemy, _node: Node): void {}

  /**
   * The player vanishes and the explosion plays at once; the enemy boasts after 0.35 seconds, and
   * the lose ending follows after 2.
   */
  private async blowUp(enemy: Enemy, node: Node): Promise<void> {
    const { playNode } = this;
    playNode.child('shadow').active = false;
    this.wo.active = false;
    this.show(playNode.child('comsps'));
    playNode.child('comsps').get(comSpSkeleton)?.playAnimation('animation').start(false);
    this.sound('baozha');
    // Scheduled before the wait, so that the boast falls within those two seconds.
    this.scheduleOnce(() => this.boasts(enemy, node), 0.35);
    await this.wait(2);
    this.getLose(enemy);
  }
}
