// A ceiling of spikes comes down. 女 is safe under a roof, because that makes 安, and only there.
import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { managers } from '../../../engines/gameEngine';
import { LevelBase } from '../../../Game/Base/LevelBase';
import { distance, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { endKinds, resting, type TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { clipsOf } from '../../record';

/** How high over the floor somebody's words begin. */
const head = 172;
const aboveRoof = 310;
/** So near to the finger that leads her she stands still. */
const near = 12;

/** A finger on a button, or on her. */
interface Hand {
  id: number;
  /** Where it walks her: to the left when negative, nowhere when 0. */
  way: () => number;
  /** Another finger has come, and she was standing. */
  givesWay: () => void;
}

export class level141 extends LevelBase {
  static _instance: level141;
  /** Units in a second. */
  moveSpeed = 0;
  /** Seconds that the spikes take, each way. */
  ciMoveTime = 0;
  play!: Node;
  groundNode!: Node;
  ciNode!: Node;
  ciMoveTargetNode!: Node;
  titleNode!: Node;
  menNode!: Node;
  /** It is decided: nobody walks any more. */
  isPlaySound = false;
  protected override readonly rippleBelow = 0;
  private ciOldPos = 0;
  /** The oldest first. */
  private hands: Hand[] = [];

  /** The spikes wait for nobody. */
  override onLoad(): void {
    super.onLoad();
    level141._instance = this;
    this.ciOldPos = this.ciNode.y;
    const { y } = this.ciMoveTargetNode;
    tween(this.ciNode)
      .to(this.ciMoveTime, { y })
      .call(() => void this.arrive())
      .start();
    const mouth = this.play.child('mouth');
    mouth.on('touchstart', (event) => this.lead(event));
    for (const kind of endKinds) mouth.on(kind, ({ id }) => this.letGo(id));
  }

  override start(): void {
    super.start();
    this.sound('rattle');
    this.scheduleOnce(() => this.sound('comes'), 0.4);
  }

  sound(clip: string): void {
    const path = clip.includes('/') ? clip : `${clipsOf(this.levelInfo)}/sound/${clip}`;
    void managers().soundMgr.playSound(path);
  }

  // ---- walking

  /** The latest finger decides; the one before it goes on later if it was just walking her. */
  take(hand: Hand): void {
    if (this.isPlaySound) return;
    if (this.way === 0) this.hands.at(-1)?.givesWay();
    this.hands.push(hand);
  }
  letGo(finger: number): void {
    this.hands = this.hands.filter(({ id }) => id !== finger);
  }

  /** She follows it. */
  private lead({ id, touch }: TouchEvent): void {
    let restsAt: Point | null = null;
    const givesWay = () => {
      restsAt = touch.location;
    };
    const way = () => {
      if (restsAt && distance(restsAt, touch.location) <= resting.travel) return 0;
      restsAt = null;
      const away = this.node.fromWorld(touch.location).x - this.play.x;
      return Math.abs(away) > near ? away : 0;
    };
    this.take({ id, way, givesWay });
  }

  private get way(): number {
    const way = this.hands.at(-1)?.way() ?? 0;
    const isAtEdge = this.play.x <= (this.play.width - this.node.width) / 2;
    return isAtEdge ? Math.max(0, way) : way;
  }
  get isStartLeftMove(): boolean {
    return this.way < 0;
  }
  get isStartRightMove(): boolean {
    return this.way > 0;
  }

  override update(): void {
    const { play, menNode } = this;
    // Words never hide the roof, nor the sign on the door.
    const isAtDoor = play.x > menNode.x - menNode.width / 2;
    play.child('mouth').height = this.isUnderRoof || isAtDoor ? aboveRoof : head;
    if (this.isPlaySound) return;
    const { way } = this;
    this.clip(way === 0 ? 'Stand' : way < 0 ? 'Zuo' : 'You');
    if (play.x > menNode.x) this.leave();
  }

  private clip(name: string): void {
    const who = this.play.child('nv').get(comSpSkeleton);
    if (who && who.animation !== name) who.playAnimation(name).start(true);
  }

  private stop(): void {
    this.hands = [];
  }

  private leave(): void {
    this.isPlaySound = true;
    this.stop();
    this.sound('mainSound/zaojuwin');
    this.sound('out');
    tween(this.play).to(1, { opacity: 0 }).start();
    this.Win(2);
  }

  // ---- the spikes

  private get isUnderRoof(): boolean {
    return Math.abs(this.play.x - this.titleNode.x) < this.titleNode.width / 2;
  }

  private async arrive(): Promise<void> {
    if (this.isUnderRoof && this.way === 0) await this.turnBack();
    else await this.strike();
  }

  private async turnBack(): Promise<void> {
    const light = this.node.child('light');
    this.sound('mainSound/pvb1');
    this.sound('clang');
    light.active = true;
    tween(this.ciNode).to(this.ciMoveTime, { y: this.ciOldPos }).start();
    // First the character is to be seen.
    await tween(this.titleNode).to(0.12, { scale: 1.12 }).to(0.2, { scale: 1 }).wait(0.7).play();
    this.sound('safe');
    await tween(this.titleNode).wait(1.2).play();
    light.active = false;
  }

  private async strike(): Promise<void> {
    this.isPlaySound = true;
    this.stop();
    const { y } = this.ciMoveTargetNode;
    await tween(this.ciNode)
      .to(0.1, { y: y - 50 })
      .play();
    this.sound('beiCi');
    await tween(this.ciNode).wait(0.26).play();
    this.sound('die');
    this.clip('die');
    await tween(this.play.child('nv')).to(0.1, { angle: -65 }).play();
    this.Lose(1);
  }

  // ---- the tips

  /** A finger that was on a button is gone by then. */
  override resumeGame(): void {
    super.resumeGame();
    this.stop();
  }
}
