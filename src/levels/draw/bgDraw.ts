// The paper: one finger at a time writes on the surface that the level names.
import { Component } from '../../stage/component';
import { boxContains } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { OneFinger } from '../baseScript/OneFinger';
import { drawLevel } from './drawLevel';

export class bgDraw extends Component {
  private finger!: OneFinger;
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
        this.level.drawingBoard.finish();
        this.level.drawingBoard.undo();
      },
    });
  }

  private moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    this.time = stage.time;
    const { currentDrawColor, data, drawingBoard } = this.level;
    drawingBoard.begin(this.node.fromWorld(event.location), currentDrawColor, data.brush);
    this.level.sound('brush');
  }

  private moveComponentMove(event: TouchEvent): void {
    const { level, node } = this;
    const point = node.fromWorld(event.location);
    if (level.canDraw && boxContains(node.rect, point)) {
      level.drawingBoard.drawTo(point, stage.time - this.time);
      this.time = stage.time;
    } else this.letGo(true);
  }

  /** The stroke ends here, also when a second finger goes on to the next step. */
  letGo(atEdge = false): void {
    this.finger.letGo();
    if (this.level.drawingBoard.finish(atEdge)) this.level.drawn();
  }
}
