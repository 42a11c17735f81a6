// A ceiling of spikes comes down. 女 is safe under a roof, because that makes 安, and only there.
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** How high over the floor somebody's words begin. */
const head = 172;
const aboveRoof = 310;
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
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  private ciOldPos = 0;
  /** Where a finger leads her. */
  private goal: number | null = null;
  private hand!: OneFinger;

  /** The spikes wait for nobody. */
  override onLoad(): void {
    super.onLoad();
    this.ciOldPos = this.ciNode.y;
    const { y } = this.ciMoveTargetNode;
    tween(this.ciNode)
      .to(this.ciMoveTime, { y })
      .call(() => void this.arrive())
      .start();
    const leads = ({ location }: TouchEvent) => {
      this.goal = this.node.fromWorld(location).x;
    };
    const accepts = () => this.canMove;
    this.hand = this.player
      .child('mouth')
      .add(OneFinger, { accepts, begins: leads, moves: leads, ends: () => this.stop() });
  }

  override start(): void {
    super.start();
    this.sound('rattle');
    this.scheduleOnce(() => this.sound('comes'), 0.4);
  }

  // ---- walking

  override update(dt: number): void {
    super.update(dt);
    const { player, menNode } = this;
    // Words never hide the roof, nor the sign on the door.
    const isAtDoor = player.x > menNode.x - menNode.width / 2;
    player.child('mouth').height = this.isUnderRoof || isAtDoor ? aboveRoof : head;
    if (!this.canMove) return;
    if (this.goal !== null) {
      this.isStartLeftMove = this.goal < player.x - near;
      this.isStartRightMove = this.goal > player.x + near;
    }
    const way = Number(this.isStartRightMove) - Number(this.isStartLeftMove);
    this.clip(way === 0 ? 'Stand' : way < 0 ? 'Zuo' : 'You');
    if (player.x > menNode.x) this.leave();
  }

  private clip(name: string): void {
    const who = this.player.child('nv');
    if (this.actor(who).animation !== name) this.loop(who, name);
  }

  private stop(): void {
    this.goal = null;
    this.isStartLeftMove = false;
    this.isStartRightMove = false;
  }

  private leave(): void {
    this.canMove = false;
    this.stop();
    this.sound('mainSound/zaojuwin');
    this.sound('out');
    void this.move(this.player, 1, { opacity: 0 });
    this.Win(2);
  }

  // ---- the spikes

  private get isUnderRoof(): boolean {
    return Math.abs(this.player.x - this.titleNode.x) < this.titleNode.width / 2;
  }

  private async arrive(): Promise<void> {
    const isWalking = this.isStartLeftMove || this.isStartRightMove;
    if (this.isUnderRoof && !isWalking) await this.turnBack();
    else await this.strike();
  }

  private async turnBack(): Promise<void> {
    this.sound('mainSound/pvb1');
    this.sound('clang');
    this.show('light');
    void this.move(this.ciNode, this.ciMoveTime, { y: this.ciOldPos });
    await this.move(this.titleNode, 0.12, { scale: 1.12 });
    await this.move(this.titleNode, 0.2, { scale: 1 });
    // First the character is to be seen.
    await this.wait(0.7);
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
    this.stop();
  }
}
