// The pad: a faint character, and a finger that adds one stroke to it.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { OneFinger } from '../baseScript/OneFinger';
import type { Surface } from '../draw/Surface';
import { Character } from './Character';
import { isCharacter, type Reading, read, wayOf } from './reading';
import { shouShi_database } from './shouShi_database';
import { verdictOf } from './verdict';

const ink = '#1f1512';
/** Of the usual brush, so that the new stroke suits the character. */
const weight = 0.82;
/** The ink of a hint. */
const pale = '#f7cf94';

/** A character that has come to life, and when it stands there whole. */
interface Released {
  character: Character;
  stands: Promise<void>;
}

type WriteOver = (result: string | undefined, reading: Reading) => void;

export class nineSpace1 extends Component {
  /** What the finger writes. */
  gdi!: Surface;
  /** Where a hint shows the way of a stroke. */
  ghost!: Surface;
  lbTopic!: Character;
  lbDesc!: Label;
  /** The width of the sheet; its touch area is a thumb wider. */
  side = 540;
  /** While it is true, the pad takes no strokes. */
  isPlaySound = false;
  /** Characters that need not be written again. */
  found: string[] = [];
  m_ziId = '';
  allPos: Point[] = [];
  /** A stroke begins. */
  onTouchStarted = () => {};
  private finger!: OneFinger;
  /** When the finger was last heard of. */
  private time = 0;
  /** The last stroke, and what it made. */
  private written: Reading = { result: undefined };
  private writtenPos: Point[] = [];
  private m_writeCallBack: WriteOver | undefined;

  override onLoad(): void {
    // A thumb that only rests there gives way to the finger that writes.
    this.node.on('capture-touchstart', () => this.giveWay(), this);
    this.finger = this.node.add(OneFinger, {
      accepts: () => !this.isPlaySound,
      begins: (event) => this.onTouchStart(event),
      moves: (event) => this.onTouchMove(event),
      ends: () => this.onTouchEnd(),
    });
  }

  get isWriting(): boolean {
    return this.finger.isDown;
  }

  setWriteOverFunction(call: WriteOver): void {
    this.m_writeCallBack = call;
  }

  setTopic(id: string): void {
    if (!managers().ziMgr.getZiDiInfo(id)) {
      console.error('#48未知错误 字不存在', id);
      return;
    }
    this.m_ziId = id;
    this.written = { result: undefined };
    this.clearGdi();
    this.lbTopic.show(id);
  }

  clearGdi(): void {
    this.finger?.letGo();
    this.gdi.finish();
    while (this.gdi.undo());
  }

  // ---- the finger

  private giveWay(): void {
    if (!this.finger.isDown || !shouShi_database.isClick(this.allPos)) return;
    this.finger.letGo();
    this.gdi.finish();
    this.gdi.undo();
  }

  private onTouchStart(event: TouchEvent): void {
    event.stopPropagation();
    for (const stroke of this.gdi.strokes) stroke.active = false;
    this.time = stage.time;
    this.allPos = [this.node.fromWorld(event.location)];
    this.gdi.begin(this.allPos[0], ink, weight);
    this.onTouchStarted();
  }

  private onTouchMove({ touch }: TouchEvent): void {
    const seconds = (stage.time - this.time) / touch.way.length;
    for (const location of touch.way) {
      const point = this.node.fromWorld(location);
      this.allPos.push(point);
      this.gdi.drawTo(point, seconds);
    }
    this.time = stage.time;
  }

  private onTouchEnd(): void {
    this.gdi.finish();
    this.onTouchOver();
  }

  /** Nothing of the stroke is on the sheet. */
  private get isAside(): boolean {
    return this.allPos.every(({ x, y }) => Math.max(Math.abs(x), Math.abs(y)) > this.side / 2);
  }

  private onTouchOver(): void {
    const reading = read(managers().ziMgr, this.m_ziId, this.allPos, this.side, this.found);
    const { result } = reading;
    const isMade = isCharacter(result);
    const { strokes } = this.gdi;
    const isRest = isCharacter(this.written.result) && shouShi_database.isClick(this.allPos);
    if (this.isAside || (!isMade && isRest)) {
      // A hand that rests on the sheet or beside it spoils nothing.
      this.gdi.undo();
      for (const stroke of strokes) stroke.active = true;
      return;
    }
    for (const stroke of strokes.splice(0, strokes.length - 1)) stroke.destroy();
    this.written = reading;
    this.writtenPos = this.allPos;
    this.lbDesc.text = verdictOf(reading);
    this.m_writeCallBack?.(result, reading);
  }

  // ---- what becomes of it

  /** The written character comes off the pad and lives on among the others; the pad is free again. */
  release(id: string, colour: string): Released {
    const { lbTopic, gdi, side, m_ziId: topic, writtenPos } = this;
    const { outlines, side: size, ink } = lbTopic;
    const node = new Node(id);
    const character = node.add(Character, { outlines, side: size, ink });
    const level = this.node.parent as Node;
    level.addChild(node);
    node.zIndex = 2;
    node.worldPosition = lbTopic.node.worldPosition;
    character.show(topic);
    for (const stroke of gdi.strokes.splice(0)) {
      tween(stroke)
        .to(0.3, { opacity: 0 })
        .call(() => stroke.destroy())
        .start();
    }
    lbTopic.clear();
    this.written = { result: undefined };
    const stands = character.become(id, wayOf(topic, id, side).stroke, writtenPos).then(() => {
      character.show(id, colour, 0.05);
      character.wake('laugh');
    });
    return { character, stands };
  }

  /** Shows for a moment where a stroke belongs. */
  showWay(id: string): void {
    const { ghost, side } = this;
    tweens.stop(ghost.node);
    while (ghost.undo());
    const [first, ...rest] = wayOf(this.m_ziId, id, side).points;
    ghost.begin(first, pale, weight);
    for (const point of rest) ghost.drawTo(point, 0.1);
    ghost.finish();
    ghost.node.opacity = 0;
    tween(ghost.node).to(0.3, { opacity: 255 }).wait(1.2).to(0.6, { opacity: 0 }).start();
  }
}
