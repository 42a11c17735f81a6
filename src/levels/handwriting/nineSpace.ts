// The pad: a faint character, and a finger that adds one stroke to it.
import { managers } from '../../engines/gameEngine';
import type { Cells, ZiDiInfo } from '../../engines/managers/ziManager';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { OneFinger } from '../baseScript/OneFinger';
import type { Surface } from '../draw/Surface';
import type { Character } from './Character';
import { shouShi_database } from './shouShi_database';

const ink = '#1f1512';
/** Of the usual brush, so that the new stroke suits the character. */
const weight = 0.82;

/** How a character is read. */
export const readingOf = (id: string): string => managers().ziMgr.getZiDiInfo(id)?.py ?? '';

/** A character, "have" when only the place of the stroke is wrong, or nothing. */
export type StrokeResult = string | undefined;
export const isCharacter = (result: StrokeResult): result is string =>
  result !== undefined && result !== 'have';

export class nineSpace extends Component {
  /** What the finger writes. */
  gdi!: Surface;
  lbTopic!: Character;
  lbDesc!: Label;
  /** The written character, once it is accepted, and how it is read. */
  lbAnswer!: Character;
  lbAnswerPy!: Label;
  /** The width of the sheet; its touch area is a thumb wider. */
  side = 540;
  m_ziId = '';
  m_ziInfo: ZiDiInfo | undefined;
  allPos: Point[] = [];
  /** A stroke begins. */
  onTouchStarted = () => {};
  private finger!: OneFinger;
  /** When the finger was last heard of. */
  private time = 0;
  private m_writeCallBack: ((result: StrokeResult) => void) | undefined;

  override onLoad(): void {
    // A thumb that only rests there gives way to the finger that writes.
    this.node.on('capture-touchstart', () => this.giveWay(), this);
    this.finger = this.node.add(OneFinger, {
      accepts: () => !this.isLocked,
      begins: (event) => this.onTouchStart(event),
      moves: (event) => this.isLocked || this.onTouchMove(event),
      ends: () => this.isLocked || this.onTouchEnd(),
      givesWay: () => this.unwrite(),
    });
  }
  /** A locked pad takes no strokes. */
  protected get isLocked(): boolean {
    return false;
  }

  setWriteOverFunction(call: (result: StrokeResult) => void): void {
    this.m_writeCallBack = call;
  }

  setTopic(id: string): void {
    this.m_ziId = id;
    this.m_ziInfo = managers().ziMgr.getZiDiInfo(id);
    this.clearGdi();
    if (!this.m_ziInfo) {
      console.error('#48未知错误 字不存在', id);
      return;
    }
    this.lbTopic.show(this.m_ziInfo.name);
    this.lbAnswer.clear();
    this.lbAnswerPy.text = '';
    this.lbAnswer.node.opacity = 0;
    for (const { node } of [this.lbTopic, this.gdi]) node.opacity = 255;
  }

  /** Loads a character without showing it. */
  setAnswer(id: string): void {
    this.lbAnswer.show(id);
    this.lbAnswerPy.text = `[ ${readingOf(id)} ]`;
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
    this.unwrite();
  }
  /** The last stroke goes, and what was there before it can be seen again. */
  private unwrite(): void {
    this.gdi.finish();
    this.gdi.undo();
    for (const stroke of this.gdi.strokes) stroke.active = true;
  }

  private onTouchStart(event: TouchEvent): void {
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
    const { strokes } = this.gdi;
    if (this.isAside) {
      this.unwrite();
      return;
    }
    for (const stroke of strokes.splice(0, strokes.length - 1)) stroke.destroy();
    this.onTouchOver();
  }
  /** A hand that rests beside the sheet writes nothing. */
  private get isAside(): boolean {
    return this.allPos.every(({ x, y }) => Math.max(Math.abs(x), Math.abs(y)) > this.side / 2);
  }

  // ---- what becomes of it

  protected onTouchOver(): void {
    const { ziMgr } = managers();
    const stroke = shouShi_database.getCalcSkillIdOfMap(this.allPos);
    const result = ziMgr.getMakeZi(this.m_ziId, stroke, this.getPosStartEndInfo());
    this.showVerdict(result);
    this.m_writeCallBack?.(result);
  }
  protected showVerdict(result: StrokeResult): void {
    const isMade = isCharacter(result);
    this.lbDesc.text = isMade ? `你写的是:${result}` : result ? '笔划对了' : '完全不对';
  }

  getPosStartEndInfo(): Cells {
    const [start, end] = [this.allPos[0], this.allPos[this.allPos.length - 1]].map((point) =>
      managers().ziMgr.getMakePosOfVec2(point, { width: this.side }),
    );
    return { start, end };
  }

  /** The written character takes the place of the topic. */
  async showOver(id: string, done: () => void): Promise<void> {
    this.lbAnswer.show(id);
    this.lbAnswer.node.opacity = 0;
    tween(this.gdi.node).to(0.75, { opacity: 0 }).start();
    tween(this.lbTopic.node).to(1.5, { opacity: 0 }).start();
    await tween(this.lbAnswer.node).to(1.5, { opacity: 255 }).play();
    this.lbAnswerPy.text = `[ ${readingOf(id)} ]`;
    done();
  }
}
