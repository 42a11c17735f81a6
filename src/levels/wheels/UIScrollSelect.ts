// A wheel of lines without ends: a finger turns it, a flick lets it run on, and one line always ends
// in the middle.

import { Component } from '../../stage/component';
import { errors, guard } from '../../stage/errors';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';

export interface SelectEvent {
  target: UIScrollSelect;
  /** Whether a finger or the wheel's own turn brought the line, not the level. */
  touch: boolean;
  index: number;
}

/** The farther it still has to go, the faster it turns: a share of the way in a second. */
const pull = 8;
/** Seconds for which a flick would run on at its speed. */
const coast = 0.17;
/** A finger that slips no further has tapped. */
const tapTravel = 16;
/** From this many lines on all are as small and faint as they get. */
const edge = 3;

export class UIScrollSelect extends Component {
  /** Its children are the lines; it feels the finger. */
  content!: Node;
  slideType: 'horizontal' | 'vertical' = 'horizontal';
  /** Between two lines. */
  deltaX = 100;
  deltaY = 100;
  centerScale = 1;
  minScale = 1;
  /** Units a second, at least, while it turns by itself. */
  scrollSpeed = 300;
  selectEvents: ((event: SelectEvent) => void)[] = [];

  currentIndex = 0;
  /** The way it turns when a line is called. */
  _toMoveX: 1 | -1 = 1;
  /** The line last told of. */
  nowChooseIndex: number | null = null;

  /** Where line 0 is. */
  private turned = 0;
  /** What is left of its own turn. */
  private toGo = 0;
  private isTurning = false;
  private finger!: OneFinger;
  private isDragged = false;
  private last = 0;
  private moved = 0;
  private speed = 0;

  private get axis(): 'x' | 'y' {
    return this.slideType === 'vertical' ? 'y' : 'x';
  }
  private get pitch(): number {
    return this.slideType === 'vertical' ? this.deltaY : this.deltaX;
  }
  private get count(): number {
    return this.content.children.length;
  }

  override onLoad(): void {
    this.scrollTo(0, false);
  }

  override start(): void {
    this.finger = this.content.add(OneFinger, {
      begins: (event) => this.hold(event),
      moves: (event) => this.drag(event),
      ends: (event) => this.release(event),
    });
    this.content.on('wheel', ({ scrollY }) => this.step(-Math.sign(scrollY)), this);
  }

  // ---- called by the level

  scrollTo(index: number, animate = true): void {
    if (index < 0 || index >= this.count) {
      errors.report(new Error(`${this.node.name}->移动超出边界面`));
      return;
    }
    if (!animate) {
      this.isTurning = false;
      this.currentIndex = index;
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

  private hold(event: TouchEvent): void {
    this.last = event.startLocation[this.axis];
    this.isDragged = false;
    this.isTurning = false;
    this.speed = 0;
    this.moved = 0;
  }

  private drag(event: TouchEvent): void {
    const now = event.location[this.axis];
    this.isDragged = true;
    this.moved += now - this.last;
    this.turned += now - this.last;
    this.last = now;
    this.place(true);
  }

  private release(event: TouchEvent): void {
    const { pitch } = this;
    const { axis } = this;
    const isTap = Math.abs(event.location[axis] - event.startLocation[axis]) < tapTravel;
    if (this.isDragged && !isTap) {
      const most = (this.count * pitch) / 2;
      this.step(0, Math.max(-most, Math.min(most, this.speed * coast)));
      return;
    }
    // A tap brings the line under the finger.
    const place = this.node.fromWorld(event.startLocation)[axis];
    this.step(-Math.ceil((place - pitch / 2) / pitch));
  }

  // ---- its own turn

  /** By some lines from the one that is nearest now, or would be after a run. */
  private step(lines: number, run = 0): void {
    const { pitch, turned } = this;
    this.turnBy((Math.round((turned + run) / pitch) + lines) * pitch - turned);
  }
  private turnBy(way: number): void {
    this.toGo = way;
    this.isTurning = true;
  }

  override update(dt: number): void {
    if (this.finger.isDown) {
      // A finger that rests before it lifts throws nothing.
      this.speed += (this.moved / dt - this.speed) * Math.min(1, dt * 25);
      this.moved = 0;
      return;
    }
    if (!this.isTurning) return;
    const step = Math.max(this.scrollSpeed, Math.abs(this.toGo) * pull) * dt;
    if (step >= Math.abs(this.toGo)) {
      this.isTurning = false;
      this.turned = Math.round((this.turned + this.toGo) / this.pitch) * this.pitch;
    } else {
      this.turned += Math.sign(this.toGo) * step;
      this.toGo -= Math.sign(this.toGo) * step;
    }
    this.place(true);
    if (!this.isTurning) this.currentIndex = this.nearest;
  }

  /** The line in the middle. */
  private get nearest(): number {
    const lines = Math.round(-this.turned / this.pitch) % this.count;
    return (lines + this.count) % this.count;
  }

  /** Puts every line where the wheel has turned it. */
  private place(touch: boolean): void {
    const { axis, pitch, count, centerScale, minScale } = this;
    const ring = count * pitch;
    const isDrum = this.slideType === 'vertical';
    for (const [i, line] of this.content.children.entries()) {
      const place = i * pitch + this.turned;
      line[axis] = place - ring * Math.ceil(place / ring - 0.5);
      const near = 1 - Math.min(1, Math.abs(line[axis]) / (edge * pitch));
      const scale = minScale + near * (centerScale - minScale);
      line.scaleX = scale;
      line.scaleY = isDrum ? scale * scale : scale;
      if (isDrum) line.opacity = 255 * (0.15 + 0.85 * near);
    }
    const index = this.nearest;
    if (!isDrum || index === this.nowChooseIndex) return;
    this.nowChooseIndex = index;
    for (const call of this.selectEvents) guard(() => call({ target: this, touch, index }));
  }
}
