// The base of the story scenes. A step of the story is a method that reads from top to bottom:
//   this.sound('eat'); await this.play('Gou', 'Gou_Chi'); this.show('Aixin'); this.Win();
// Whatever it waits for belongs to the level: when the level is left, the story stops where it is.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { managers } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import { Captions } from '../../kit/captions';
import { wiggle } from '../../kit/wiggle';
import { audio } from '../../stage/audio';
import { Button } from '../../stage/button';
import type { Ease } from '../../stage/ease';
import { distance } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { liftKinds, type TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { clipsOf } from '../record';
import { signAt, thingAt } from './catching';
import { ScenePiece } from './ScenePiece';

type Changes = Partial<
  Record<
    'x' | 'y' | 'angle' | 'scale' | 'scaleX' | 'scaleY' | 'opacity' | 'width' | 'height',
    number
  >
>;
/** A node, or the name or path of one in the level. */
export type Actor = Node | string;

export interface Reaction {
  sound?: string;
  clip?: string;
  /** What the actor does again afterwards. */
  idle?: string;
  /** Seconds until it can be tapped again; without it, when the clip has ended. */
  rearm?: number;
  /** Whether nothing else can be done meanwhile. */
  locks?: boolean;
}

export class StoryLevel extends LevelBase {
  /** The running level of the class. */
  static _instance: StoryLevel;
  /** Pieces can be moved and actions begun. */
  canMove = true;
  /** Where in its bundle the level's clips lie, such as "sound/". */
  protected readonly clipFolder: string = '';
  private isTouched = false;
  private readonly resting = new Set<string>();

  override onLoad(): void {
    super.onLoad();
    (this.constructor as typeof StoryLevel)._instance = this;
  }

  /** Every piece returns to where the scene has put it. */
  override start(): void {
    super.start();
    this.node.walk((node) => {
      node.get(ScenePiece)?.settle();
      if (node.get(Button)) node.on('touchcancel', () => this.staysThere(node), this);
    });
    this.hasPieces = this.node.getBelow(ScenePiece) !== null;
    for (const kind of liftKinds) {
      this.node.on(kind, (event) => this.isTriedAt(event), this);
    }
    this.scheduleOnce(() => this.begins(), 1.5);
    // Who has missed the first words hears them again.
    this.schedule(() => this.isTouched || this.begins(), 9, 2, 10);
  }
  /** Nobody speaks up in the middle of a scene. */
  private begins(): void {
    if (this.canMove && !this.hadEnd) this.opens();
  }

  /** What can't be carried away trembles when somebody tries, and whoever it is says again what is wanted. */
  private staysThere(node: Node): void {
    if (this.hadEnd) return;
    wiggle(node, 6);
    const isSomebody = node.get(Button) && node.getAbove(comSpSkeleton);
    if (isSomebody && !this.dragged.has(node) && audio.speaking.length === 0) this.begins();
  }
  private isTriedAt({ location, startLocation, target }: TouchEvent): void {
    const sign = distance(location, startLocation) > 60 && signAt(this.node, startLocation);
    if (sign) this.staysThere(sign);
    else if (target === this.node && this.hasPieces && this.canMove && !this.hadEnd) {
      const thing = thingAt(this.node, startLocation);
      if (thing) wiggle(thing, Math.min(6, 900 / thing.width));
    }
  }
  /** Where things are carried, those that only stand there stir when they are tried. */
  private hasPieces = false;

  override update(_dt: number): void {
    this.isTouched ||= stage.touch.touches.length > 0;
  }

  /**
   * What happens by itself once the scene can be seen, and again while the player only looks:
   * somebody says what is wanted.
   */
  protected opens(): void {}

  /** What people would rather drag than tap: both do the same. */
  protected alsoByDragging(act: (event: TouchEvent) => unknown, ...names: string[]): void {
    const unlessOver = (event: TouchEvent) => void (this.hadEnd || act(event));
    for (const name of names) {
      this.dragged.add(this.child(name));
      this.child(name).on('touchcancel', unlessOver, this);
    }
  }
  private readonly dragged = new Set<Node>();

  // ---- who and what is on the scene

  child(name: Actor): Node {
    return typeof name === 'string' ? (this.node.find('near') ?? this.node).child(name) : name;
  }
  actor(name: Actor): comSpSkeleton {
    const found = this.child(name).get(comSpSkeleton);
    if (!found) throw new Error(`"${this.child(name).name}" has no clips`);
    return found;
  }
  piece(name: Actor): ScenePiece {
    const found = this.child(name).get(ScenePiece);
    if (!found) throw new Error(`"${this.child(name).name}" is no piece`);
    return found;
  }
  show(...names: Actor[]): void {
    for (const name of names) this.child(name).active = true;
  }
  hide(...names: Actor[]): void {
    for (const name of names) this.child(name).active = false;
  }

  /** A clip of the level's own bundle, also in its folder "sound", or one named with its bundle. */
  sound(clip: string): void {
    void managers().soundMgr.playSound(this.pathOf(clip));
  }
  /** The same for who plays it otherwise. */
  pathOf(clip: string): string {
    if (clip.startsWith('sound/')) return `${clipsOf(this.levelInfo)}/${clip}`;
    return clip.includes('/') ? clip : `${clipsOf(this.levelInfo)}/${this.clipFolder}${clip}`;
  }

  /** Whoever speaks stops, and the words go with the voice. */
  cutShort(): void {
    managers().soundMgr.stopAllEffects();
    this.node.getBelow(Captions)?.hush();
  }

  /** As `sound`, but whoever still speaks is interrupted. */
  interrupt(line: string): void {
    managers().soundMgr.stopAllEffects();
    this.sound(line);
  }

  // ---- steps to wait for

  wait(seconds: number): Promise<void> {
    return new Promise((resolve) => this.scheduleOnce(resolve, seconds));
  }

  /** Plays a clip once; goes on when it has ended, or would have, had no other come in between. */
  async play(actor: Actor, clip: string): Promise<void> {
    const player = this.actor(actor);
    const ended = player.play(clip);
    await Promise.race([ended, this.wait(player.getCurrAnimationEndTime())]);
  }
  /** Plays a clip until another one begins. */
  loop(actor: Actor, clip: string): void {
    this.actor(actor).playAnimation(clip).start(true);
  }

  move(actor: Actor, seconds: number, changes: Changes, ease?: Ease): Promise<void> {
    return tween(this.child(actor)).to(seconds, changes, ease).play();
  }
  /** As `move`, on top of what is. */
  shift(actor: Actor, seconds: number, changes: Changes, ease?: Ease): Promise<void> {
    return tween(this.child(actor)).by(seconds, changes, ease).play();
  }
  together(...steps: Promise<void>[]): Promise<unknown> {
    return Promise.all(steps);
  }

  /** A time table: what happens how many seconds after now, in one pausable chain on a node. */
  steps(on: Actor, table: [seconds: number, step: () => void][]): Promise<void> {
    const chain = tween(this.child(on));
    let now = 0;
    for (const [seconds, step] of table) {
      chain.wait(seconds - now).call(step);
      now = seconds;
    }
    return chain.play();
  }

  /** Nothing else can be done until the steps are over; after the end of the level never again. */
  async locked(steps: () => Promise<unknown>): Promise<void> {
    if (!this.canMove || this.hadEnd) return;
    this.canMove = false;
    try {
      await steps();
    } finally {
      // A joke that fails must not hold the player for ever.
      if (!this.hadEnd) this.canMove = true;
    }
  }

  /** An actor that answers a tap, and then not again for a while. */
  async react(actor: string, { sound, clip, idle, rearm, locks = false }: Reaction): Promise<void> {
    if (this.resting.has(actor) || this.hadEnd || (locks && !this.canMove)) return;
    this.resting.add(actor);
    if (locks) this.canMove = false;
    if (sound) this.sound(sound);
    const calm = async () => {
      if (!clip) return;
      await this.play(actor, clip);
      // Another clip that came in between is not cut off.
      if (idle && this.actor(actor).animation === clip) this.loop(actor, idle);
    };
    const played = calm();
    await (rearm === undefined ? played : this.wait(rearm));
    this.resting.delete(actor);
    if (locks && !this.hadEnd) this.canMove = true;
  }

  // ---- the end

  /** Opens the lose page at once, with a line of its own. */
  directLose(loseText?: string, clip = 'mainSound/zaojulose'): void {
    if (this.hadEnd) return;
    this.canMove = false;
    if (clip) this.sound(clip);
    this.openLosePage(loseText);
  }
}
