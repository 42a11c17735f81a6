// A thing to be found: a finger has to stay on it. Wherever that moves, the picture goes along.
import { managers } from '../../engines/gameEngine';
import { Drag } from '../../Game/Base/Drag';
import { clamp } from '../../stage/geometry';
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { levelFindSpriteBase } from './levelFindSpriteBase';

/** Of a ring around something small. */
const leastRadius = 62;

export class levelFindSpriteAnswerNode<
  L extends levelFindSpriteBase = levelFindSpriteBase,
> extends Drag {
  isAnswer = false;
  /** The smallest zoom at which it can be found. */
  minMultiple = 0.9;
  isneedScale = true;
  /** What is said of it: a clip of the level. */
  sound = '';
  tagNum = 0;

  nameNode: Node | null = null;
  circleNode: Node | null = null;
  isOk = false;
  /** A press is being timed. */
  startCount = false;
  startTouchTime = 0;
  /** The finger that presses. */
  protected finger = 0;
  /** Seconds it has to stay; with 0 the thing is found at once. */
  protected holdTime = 1;

  get levelScript(): L {
    const level = this.node.getAbove(levelFindSpriteBase);
    if (!level) throw new Error(`"${this.node.name}" is in no level`);
    return level as L;
  }

  override onLoad(): void {
    this.nameNode = this.node.find('answer/nameFrame');
    this.circleNode = this.node.find('answer/quan');
    this.init();
  }

  init(): void {
    for (const sign of [this.nameNode, this.circleNode]) if (sign) sign.active = false;
  }

  // ---- the finger

  protected override takesTouch(): boolean {
    const zoom = this.levelScript.AMPNode?.scaleX ?? 1;
    return this.isAnswer && zoom >= this.minMultiple;
  }

  /** A finger that pans or zooms the picture does not press what it came down on. */
  protected override readonly lateTravel = Number.POSITIVE_INFINITY;

  override moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    this.press(event);
  }
  override moveComponent(_event: TouchEvent): void {}
  override moveComponentEnd(event: TouchEvent): void {
    event.stopPropagation();
    this.letGo();
  }

  override moveComponentGone(): void {
    this.letGo();
  }

  protected press({ id }: TouchEvent): void {
    this.finger = id;
    managers().soundMgr.playVibrate();
    if (this.isneedScale) this.node.scale = 1.2;
    this.startCount = true;
    this.startTouchTime = 0;
  }

  letGo(): void {
    this.startCount = false;
    this.startTouchTime = 0;
    if (this.isneedScale) this.node.scale = 1;
  }

  override update(dt: number): void {
    if (!this.startCount) return;
    this.startTouchTime += dt;
    // Sums of frames miss the full second by a hair.
    if (this.startTouchTime < this.holdTime - 1e-9) return;
    this.startTouchTime = 0;
    this.find();
  }

  // ---- the find

  protected find(): void {
    const { levelScript: level } = this;
    // What is said of the last one is the end, also while that is still being shown.
    if (level.currentOkNum >= level.needCount) return;
    this.playOwnClip();
    if (this.isOk) return;
    level.currentOkNum++;
    this.isOk = true;
    this.startCount = false;
    void managers().soundMgr.playSound('mainSound/pvb1');
    managers().soundMgr.playVibrate();
    this.showAnswerNode();
  }

  protected playOwnClip(): void {
    if (this.sound) this.levelScript.say(this.sound);
  }

  showAnswerNode(): void {
    const { levelScript: level } = this;
    level.addOneAnswer(this.tagNum);
    this.mark();
    level.countAnswer();
  }

  /** Of its ring. */
  protected get radius(): number {
    return Math.max(leastRadius, Math.max(this.node.width, this.node.height) * 0.56);
  }

  /** The ring stays, the name can be read for a while. */
  protected mark(): void {
    this.showRing();
    this.showName();
  }

  protected showRing(): void {
    const { circleNode: ring } = this;
    if (!ring) return;
    ring.get(Pen)?.circle(0, 0, this.radius);
    ring.active = true;
    ring.scale = 1.5;
    tween(ring).to(0.25, { scale: 1 }, 'backOut').start();
  }

  private showName(): void {
    const { nameNode: name } = this;
    const { AMPNode: picture } = this.levelScript;
    if (!name || !picture?.parent) return;
    // Over everything that stands in front of the thing, and as easy to read at every zoom.
    const { x, y } = name.worldPosition;
    picture.addChild(name);
    name.scale = 1 / picture.scaleX;
    const seen = picture.parent.ownBox;
    const [aside, below] = [name.width / 2 + 8, name.height / 2 + 8];
    name.worldPosition = {
      x: clamp(x, seen.x + aside, seen.x + seen.width - aside),
      y: Math.max(seen.y + below, y),
    };
    name.active = true;
    this.scheduleOnce(() => {
      name.active = false;
    }, 2);
  }
}
