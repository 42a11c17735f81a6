// The paper: one finger at a time writes on the surface that the level names.
import { Component } from '../../stage/component';
import { boxContains } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { drawLevel } from './drawLevel';

export class bgDraw extends Component {
  private finger: { id: number; time: number } | null = null;

  private get level(): drawLevel {
    return this.node.getAbove(drawLevel) as drawLevel;
  }

  override onLoad(): void {
    const { node } = this;
    node.on('touchstart', (event) => this.moveComponentStart(event), this);
    node.on('touchmove', (event) => this.moveComponentMove(event), this);
    node.on('touchend', (event) => this.moveComponentEnd(event), this);
    node.on('touchcancel', (event) => this.moveComponentEnd(event), this);
  }

  private moveComponentStart(event: TouchEvent): void {
    const { level } = this;
    // What the paper does not take makes a ripple.
    if (!level.canDraw) return;
    event.stopPropagation();
    if (this.finger) return;
    this.finger = { id: event.id, time: stage.time };
    const { currentDrawColor, data } = level;
    level.drawingBoard.begin(this.node.fromWorld(event.location), currentDrawColor, data.brush);
    level.sound('brush');
  }

  private moveComponentMove(event: TouchEvent): void {
    event.stopPropagation();
    const { finger, level, node } = this;
    // One event tells of all fingers; the first of them may be another one.
    const own = event.touches.find(({ id }) => id === finger?.id);
    if (!finger || !own) return;
    const point = node.fromWorld(own.location);
    if (level.canDraw && boxContains(node.rect, point)) {
      level.drawingBoard.drawTo(point, stage.time - finger.time);
      finger.time = stage.time;
    } else this.letGo(true);
  }

  private moveComponentEnd(event: TouchEvent): void {
    event.stopPropagation();
    if (event.id === this.finger?.id) this.letGo();
  }

  /** The stroke ends here, also when a second finger goes on to the next step. */
  letGo(atEdge = false): void {
    this.finger = null;
    if (this.level.drawingBoard.finish(atEdge)) this.level.drawn();
  }
}
