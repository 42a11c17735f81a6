// A ceiling of spikes comes down. 女 is safe under a roof, because that makes 安, and only there.
import { clamp } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { Ticks } from '../Ticks';

const gravity = 1800;
/** How high over the floor somebody's words begin. */
const head = 172;
const aboveRoof = 310;
/** Whoever only reads has this many seconds before the spikes come all the same. */
const patience = 10;
/** Seconds that the spikes are stuck when the locked door is found: time to read, and to run back. */
const jam = 2;
/** So near to the finger that leads her she stands still. */
const near = 12;

export class level141 extends StoryLevel {
  /** Units in a second. */
  moveSpeed = 0;
  /** Seconds that the spikes take, each way. */
  ciMoveTime = 0;
  player!: Node;
  groundNode!: Node;
  ciNode!: Node;
  ciMoveTargetNode!: Node;
  titleNode!: Node;
  menNode!: Node;
  isStartLeftMove = false;
  isStartRightMove = false;
  private ciOldPos = 0;
  private isFalling = false;
  /** The spikes have gone back, and the door opens. */
  private isSafe = false;
  private isAtDoor = false;
  private wasJammed = false;
  /** 安 is to be seen first: who walks through it rests a moment, and then walks on. */
  private isStill = false;
  private wasUnderRoof = false;
  private falling = 0;
  /** Where a finger leads her. */
  private goal: number | null = null;
  private hand!: OneFinger;
  private readonly ticks = new Ticks((dt) => this.step(dt));

  override onLoad(): void {
    super.onLoad();
    this.ciOldPos = this.ciNode.y;
    const leads = ({ location }: TouchEvent) => {
      this.goal = this.node.fromWorld(location).x;
    };
    const accepts = () => this.canMove;
    this.hand = this.player
      .child('mouth')
      .add(OneFinger, { accepts, begins: leads, moves: leads, ends: () => this.letGo() });
    this.titleNode.add(OneFinger, { accepts, moves: (event) => this.carryRoof(event) });
  }

  // ---- the finger

  private letGo(): void {
    this.goal = null;
    this.stop();
  }
  /** 安 it is, too, when the roof comes to her. */
  private carryRoof({ location }: TouchEvent): void {
    if (!this.canMove || this.isSafe) return;
    const reach = (this.node.width - this.player.width) / 2;
    this.titleNode.x = clamp(this.node.fromWorld(location).x, -reach, reach);
    this.drop();
  }

  override start(): void {
    super.start();
    this.scheduleOnce(() => this.sound('opens'), 0.4);
    this.scheduleOnce(() => this.drop(), patience);
  }

  /** The first step sets the ceiling off. */
  private drop(): void {
    if (this.isFalling) return;
    this.isFalling = true;
    this.sound('rattle');
    const { y } = this.ciMoveTargetNode;
    tween(this.ciNode)
      .to(this.ciMoveTime, { y })
      .call(() => void this.arrive())
      .start();
  }

  // ---- walking

  override update(dt: number): void {
    super.update(dt);
    this.ticks.run(dt);
    // Words never hide the roof, nor the sign on the door.
    this.player.child('mouth').height = this.isUnderRoof || this.isAtDoor ? aboveRoof : head;
    const way = this.isStill ? 0 : Number(this.isStartRightMove) - Number(this.isStartLeftMove);
    if (this.canMove) this.clip(way === 0 ? 'Stand' : way < 0 ? 'Zuo' : 'You');
  }

  private clip(name: string): void {
    const who = this.player.child('nv');
    if (this.actor(who).animation !== name) this.loop(who, name);
  }

  private step(dt: number): void {
    const { player, groundNode } = this;
    const floor = groundNode.y + groundNode.height / 2;
    this.falling = player.y > floor ? this.falling + gravity * dt : 0;
    player.y = Math.max(floor, player.y - this.falling * dt);
    if (!this.canMove || this.isStill) return;
    if (this.goal !== null) {
      this.isStartLeftMove = this.goal < this.player.x - near;
      this.isStartRightMove = this.goal > this.player.x + near;
    }
    const way = this.moveSpeed * dt;
    const edge = (player.width - this.node.width) / 2;
    if (this.isStartLeftMove && player.x > edge) player.x -= way;
    if (this.isStartRightMove) player.x = Math.min(player.x + way, this.menNode.x);
    if (this.isWalking) this.drop();
    this.arrivesSomewhere();
  }

  private arrivesSomewhere(): void {
    const [wasAtDoor, wasUnderRoof] = [this.isAtDoor, this.wasUnderRoof];
    this.isAtDoor = this.player.x > this.menNode.x - this.menNode.width / 2;
    this.wasUnderRoof = this.isUnderRoof;
    if (this.isSafe) {
      if (this.isAtDoor) void this.leave();
    } else if (this.isAtDoor && !wasAtDoor) void this.findsItLocked();
    else if (this.isUnderRoof && !wasUnderRoof) this.sound('here');
  }

  private async findsItLocked(): Promise<void> {
    this.sound('locked');
    if (this.wasJammed) return;
    this.wasJammed = true;
    tweens.pause(this.ciNode);
    await this.wait(jam);
    tweens.resume(this.ciNode);
  }

  private stop(): void {
    this.isStartLeftMove = false;
    this.isStartRightMove = false;
  }

  private async leave(): Promise<void> {
    this.canMove = false;
    this.stop();
    tweens.stop(this.ciNode);
    this.sound('mainSound/zaojuwin');
    this.sound('out');
    this.Win(2);
    await this.move(this.player, 1, { opacity: 0 });
  }

  // ---- the spikes

  private get isUnderRoof(): boolean {
    return Math.abs(this.player.x - this.titleNode.x) < this.titleNode.width / 2;
  }

  private get isWalking(): boolean {
    return this.isStartLeftMove || this.isStartRightMove;
  }

  private async arrive(): Promise<void> {
    // The last step under the roof still counts.
    if (!this.isUnderRoof && this.isWalking) await this.wait(0.6);
    if (this.isUnderRoof) await this.turnBack();
    else await this.strike();
  }

  private async turnBack(): Promise<void> {
    this.isSafe = true;
    this.isStill = this.isWalking;
    this.sound('mainSound/pvb1');
    this.sound('clang');
    this.child('light').x = this.titleNode.x;
    this.show('light');
    void this.move(this.ciNode, this.ciMoveTime, { y: this.ciOldPos });
    await this.move(this.titleNode, 0.12, { scale: 1.12 });
    await this.move(this.titleNode, 0.2, { scale: 1 });
    // First the character is to be seen.
    await this.wait(0.7);
    this.isStill = false;
    this.sound('safe');
    await this.wait(1.2);
    this.hide('light');
  }

  private async strike(): Promise<void> {
    this.canMove = false;
    this.stop();
    await this.move(this.ciNode, 0.1, { y: this.ciMoveTargetNode.y - 50 });
    this.sound('beiCi');
    await this.wait(0.26);
    this.sound('die');
    this.clip('die');
    await this.move(this.player.child('nv'), 0.1, { angle: -65 });
    this.Lose(1);
  }

  // ---- the tips

  /** A finger that was on a button is gone by then. */
  override resumeGame(): void {
    super.resumeGame();
    this.hand.letGo();
    this.letGo();
  }
}
