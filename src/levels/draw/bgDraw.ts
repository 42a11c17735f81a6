// The paper: one finger at a time writes on the surface that the level names.
import { Component } from '../../stage/component';
import { boxContains, type Point } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';
import { drawLevel } from './drawLevel';

export class bgDraw extends Component {
  private finger!: OneFinger;
  /** Where a finger came down that has not moved yet. */
  private from: Point | null = null;
  /** When the finger was last heard of. */
  private time = 0;

  private get level(): drawLevel {
    return this.node.getAbove(drawLevel) as drawLevel;
  }

  override onLoad(): void {
    this.finger = this.node.add(OneFinger, {
      // What the paper does not take makes a ripple.
      accepts: () => this.level.canDraw,
      begins: (event) => this.moveComponentStart(event),
      moves: (event) => this.moveComponentMove(event),
      ends: () => this.letGo(),
      givesWay: () => {
        const { drawingBoard } = this.level;
        if (drawingBoard.finish()) drawingBoard.undo();
      },
    });
  }

  private moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    this.time = stage.time;
    this.from = this.node.fromWorld(event.location);
  }

  private moveComponentMove(event: TouchEvent): void {
    const { level, node, from } = this;
    const point = node.fromWorld(event.location);
    if (!level.canDraw || !boxContains(node.rect, point)) {
      this.letGo(true);
      return;
    }
    const { currentDrawColor, data, drawingBoard } = level;
    if (from) {
      drawingBoard.begin(from, currentDrawColor, data.brush);
      level.sound('brush');
      this.from = null;
    }
    drawingBoard.drawTo(point, stage.time - this.time);
    this.time = stage.time;
  }

  /** The stroke ends here, also when a second finger goes on to the next step. */
  letGo(atEdge = false): void {
    this.finger.letGo();
    if (this.level.drawingBoard.finish(atEdge)) this.level.drawn();
  }
}
