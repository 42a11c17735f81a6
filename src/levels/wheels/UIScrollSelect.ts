// A wheel of lines without ends: a finger turns it, and one line always ends in the middle.

import { Component } from '../../stage/component';
import { errors, guard } from '../../stage/errors';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';

export enum SlideType {
  横向,
  纵向,
}

export interface SelectEvent {
  target: UIScrollSelect;
  /** Whether a finger or the wheel's own turn brought the line, not the level. */
  touch: boolean;
  index: number;
}

/** A finger that slips no further has tapped. */
const tapTravel = 16;
/** From this many lines on all are as small and faint as they get. */
const edge = 3;

export class UIScrollSelect extends Component {
  /** Its children are the lines; it feels the finger. */
  content!: Node;
  slideType = SlideType.横向;
  /** Between two lines. */
  deltaX = 100;
  deltaY = 100;
  centerScale = 1;
  minScale = 1;
  /** Units a second while it turns by itself. */
  scrollSpeed = 300;
  selectEvents: ((event: SelectEvent) => void)[] = [];

  currentIndex = 0;
  /** The way it turns when a line is called. */
  _toMoveX: 1 | -1 = 1;
  /** The line last told of. */
  nowChooseIndex: number | null = null;
  /** The finger does not only tap. */
  hasTouchMove = false;
  /** Where the finger was last. */
  dx = 0;
  /** It turns by itself. */
  isTestX = false;

  /** Where line 0 is. */
  private turned = 0;
  /** What is left of its own turn. */
  private toGo = 0;
  private finger!: OneFinger;

  private get axis(): 'x' | 'y' {
    return this.slideType === SlideType.纵向 ? 'y' : 'x';
  }
  private get pitch(): number {
    return this.slideType === SlideType.纵向 ? this.deltaY : this.deltaX;
  }
  private get count(): number {
    return this.content.children.length;
  }

  override onLoad(): void {
    this.scrollTo(0, false);
  }

  override start(): void {
    this.finger = this.content.add(OneFinger, {
      begins: (event) => this._onTouch(event),
      moves: (event) => this._onTouch(event),
      ends: (event) => this._onTouchEnd(event),
      givesWay: () => this.step(0),
    });
    this.content.on('wheel', ({ scrollY }) => this.step(-Math.sign(scrollY)), this);
  }

  // ---- called by the level

  scrollTo(index: number, animate = true): void {
    if (index < 0 || index >= this.count) {
      errors.report(new Error(`${this.node.name}->移动超出边界面`));
      return;
    }
    this.currentIndex = index;
    if (!animate) {
      this.isTestX = false;
      this.turned = -index * this.pitch;
      this.place(false);
      return;
    }
    const ring = this.count * this.pitch;
    const way = this._toMoveX * -(index * this.pitch + this.turned);
    this.turnBy(this._toMoveX * (((way % ring) + ring) % ring));
  }
  scrollToLeft(): void {
    this._toMoveX = 1;
    this.scrollTo((this.currentIndex - 1 + this.count) % this.count);
  }
  scrollToRight(): void {
    this._toMoveX = -1;
    this.scrollTo((this.currentIndex + 1) % this.count);
  }

  // ---- one finger

  private _onTouch({ kind, location, startLocation }: TouchEvent): void {
    const [now, start] = [location[this.axis], startLocation[this.axis]];
    if (kind === 'touchstart') {
      this.hasTouchMove = false;
      this.isTestX = false;
      this.dx = start;
      return;
    }
    this.hasTouchMove ||= Math.abs(now - start) >= tapTravel;
    this.turned += now - this.dx;
    this.dx = now;
    this.place(true);
  }

  private _onTouchEnd({ startLocation }: TouchEvent): void {
    if (this.hasTouchMove) {
      this.step(0);
      return;
    }
    // A tap brings the line under the finger.
    const place = this.node.fromWorld(startLocation)[this.axis];
    this.step(-Math.ceil((place - this.pitch / 2) / this.pitch));
  }

  // ---- its own turn

  /** By some lines from the one that is nearest now. */
  private step(lines: number): void {
    const { pitch, turned } = this;
    this.turnBy((Math.round(turned / pitch) + lines) * pitch - turned);
  }
  private turnBy(way: number): void {
    this.toGo = way;
    this.isTestX = true;
  }

  override update(dt: number): void {
    if (this.finger.isDown || !this.isTestX) return;
    const step = Math.sign(this.toGo) * Math.min(this.scrollSpeed * dt, Math.abs(this.toGo));
    this.turned += step;
    this.toGo -= step;
    if (this.toGo === 0) {
      this.isTestX = false;
      const lines = Math.round(this.turned / this.pitch);
      this.turned = lines * this.pitch;
      this.currentIndex = ((-lines % this.count) + this.count) % this.count;
    }
    this.place(true);
  }

  /** Puts every line where the wheel has turned it, and tells of those that come to the middle. */
  private place(touch: boolean): void {
    const { axis, pitch, count, centerScale, minScale } = this;
    const ring = count * pitch;
    const isDrum = this.slideType === SlideType.纵向;
    const passing: { index: number; far: number }[] = [];
    for (const [index, line] of this.content.children.entries()) {
      const before = line[axis];
      const place = index * pitch + this.turned;
      line[axis] = place - ring * Math.ceil(place / ring - 0.5);
      const far = Math.abs(line[axis]);
      const scale = minScale + (1 - Math.min(1, far / (edge * pitch))) * (centerScale - minScale);
      line.scaleX = scale;
      line.scaleY = isDrum ? scale * scale : scale;
      if (!isDrum) continue;
      line.opacity = 255 * (((scale - minScale) / (1 - minScale)) * 0.85 + 0.15);
      if (before * line[axis] <= 0 && far < line.width / 2) passing.push({ index, far });
    }
    // Of several that a fast finger brings at once the nearest one is the last.
    for (const { index } of passing.sort((a, b) => b.far - a.far)) {
      if (index === this.nowChooseIndex) continue;
      this.nowChooseIndex = index;
      for (const call of this.selectEvents) guard(() => call({ target: this, touch, index }));
    }
  }
}
