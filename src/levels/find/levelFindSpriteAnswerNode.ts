// A thing to be found. A finger that rests on it finds it; one that travels pans the picture, and
// two fingers zoom it.
import { managers } from '../../engines/gameEngine';
import { Drag } from '../../Game/Base/Drag';
import { clamp, distance } from '../../stage/geometry';
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { isJoined } from './joined';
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
  distanceLimit = 20;
  /** The finger has travelled, or is one of two. */
  private pans = false;
  private fingerId = 0;
  /** Seconds a finger has to rest; with 0 it is found when the finger is lifted. */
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

  override moveComponentStart(event: TouchEvent): void {
    if (isJoined(event.touches, event.id)) return;
    event.stopPropagation();
    this.fingerId = event.id;
    managers().soundMgr.playVibrate();
    // Caught while it draws a look.
    this.node.angle = 0;
    if (this.isneedScale) this.node.scale = 1.2;
    this.startCount = true;
    this.pans = false;
    this.startTouchTime = 0;
  }

  override moveComponent(event: TouchEvent): void {
    const isFirm = distance(event.location, event.startLocation) < this.distanceLimit;
    this.pans ||= !isFirm || isJoined(event.touches, event.id);
    // Also once it is found: what a finger slips must not add up to a pan.
    if (!this.pans) event.stopPropagation();
    else if (this.startCount) this.letGo();
  }

  override moveComponentEnd(event: TouchEvent): void {
    const isAlone = !isJoined(event.touches, event.id);
    const isTap = this.holdTime === 0 && event.kind === 'touchend' && isAlone;
    const wasTap = this.startCount && isTap;
    this.letGo();
    event.stopPropagation();
    if (wasTap) this.find();
  }

  letGo(): void {
    this.startCount = false;
    this.startTouchTime = 0;
    if (this.isneedScale) this.node.scale = 1;
  }

  override update(dt: number): void {
    if (!this.startCount) return;
    if (isJoined(stage.touch.touches, this.fingerId)) {
      this.letGo();
      return;
    }
    this.startTouchTime += dt;
    // Sums of frames miss the full second by a hair.
    if (this.holdTime === 0 || this.startTouchTime < this.holdTime - 1e-9) return;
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
    return Math.max(this.node.width, this.node.height) * 0.56;
  }

  /** The ring stays, the name can be read for a while. */
  protected mark(): void {
    const { circleNode: ring, nameNode: name } = this;
    if (ring) {
      ring.get(Pen)?.circle(0, 0, Math.max(leastRadius, this.radius));
      ring.active = true;
      ring.scale = 1.5;
      tween(ring).to(0.25, { scale: 1 }, 'backOut').start();
    }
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
