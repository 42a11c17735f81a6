import { managers } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';
import type { Collider } from '../../../stage/contacts';
import type { Node } from '../../../stage/node';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

export interface Leg {
  x: number;
  y?: number;
  /** Seconds until it sets out, and on the way. */
  rest?: number;
  seconds: number;
  /** What it does on the way, and what is heard of it. */
  clip: string;
  sound?: string;
  /** What it does and says when it has come there. */
  after?: string;
  says?: string;
}

/** Somebody who goes from place to place by the clock, whatever the player does. */
export abstract class ChaseActor<L extends StoryLevel = StoryLevel> extends Component {
  protected abstract readonly legs: Leg[];
  protected abstract readonly idle: string;
  /** Seconds before the first leg, and from one to the next. */
  protected abstract readonly first: number;
  protected abstract readonly interval: number;
  /** What it does to whatever it runs into, by the tag of that. */
  protected abstract readonly meets: Record<number, (other: Node) => void>;
  /** It goes nowhere any more. */
  stopMove = false;
  curMoveInde = 0;
  private curAudioId: number | undefined;

  get level(): L {
    return this.node.getAbove(StoryLevel) as L;
  }

  override start(): void {
    this.autoMove();
  }

  autoMove(): void {
    this.unscheduleAll();
    this.schedule(() => this.stopMove || void this.doMove(), this.interval, undefined, this.first);
  }

  /** The next leg. */
  async doMove(): Promise<void> {
    const leg = this.legs[this.curMoveInde++];
    if (!leg) return;
    const { level, node } = this;
    const { x, y = node.y, rest = 0, seconds, clip, sound, after, says } = leg;
    this.hush();
    tweens.stop(node);
    level.loop(node, clip);
    if (sound) void this.say(sound);
    await tween(node).wait(rest).to(seconds, { x, y }).play();
    if (this.stopMove) return;
    if (says) void this.say(says);
    level.loop(node, after ?? this.idle);
    this.arrive();
  }

  protected arrive(): void {}

  private async say(clip: string): Promise<void> {
    this.curAudioId = await managers().soundMgr.playSound(this.level.pathOf(clip));
  }
  private hush(): void {
    managers().soundMgr.stopSound(this.curAudioId);
  }

  /** Stays where it is, for good. */
  stopTween(): void {
    this.stopMove = true;
    this.hush();
    tweens.stop(this.node);
  }

  override onCollisionEnter({ tag, node }: Collider): void {
    if (!this.stopMove && !this.level.hadEnd) this.meets[tag]?.(node);
  }
}
